in vec3 unshadowed;
in float opacity;

out vec4 pixel;

// Colours leave multiplied by their opacity, so that one pass can both lay smoke over the scene and add light to it.
void main()
{
    pixel = vec4(unshadowed * abs(opacity), max(opacity, 0.0));
}
