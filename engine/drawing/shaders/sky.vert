layout(location = 0) in vec3 place; // already on the screen
layout(location = 2) in vec4 color;

out vec3 shade;

void main()
{
    shade = color.rgb;
    gl_Position = vec4(place, 1.0);
}
