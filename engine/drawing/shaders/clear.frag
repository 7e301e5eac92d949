in vec3 constant;
in vec3 sunlight;
in float opacity;
in vec3 onMap;

uniform sampler2DShadow shadows;

out vec4 pixel;

// Colours leave multiplied by their opacity, so that one pass can both lay smoke over the scene and add light to it.
void main()
{
    float lit = texture(shadows, onMap);
    pixel = vec4(sqrt(constant + sunlight * lit) * abs(opacity), max(opacity, 0.0));
}
