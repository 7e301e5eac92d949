layout(location = 0) in vec3 place;

uniform mat4 toMap;

void main()
{
    gl_Position = toMap * vec4(place, 1.0);
}
