layout(location = 0) in vec3 place;

void main()
{
    gl_Position = toShadowClip * vec4(place, 1.0);
}
