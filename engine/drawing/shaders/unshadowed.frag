in vec3 unshadowed;

out vec4 pixel;

void main()
{
    pixel = vec4(unshadowed, 1.0);
}
