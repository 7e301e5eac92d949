in vec4 constant;
in vec4 sunlight;
in vec2 shadowDepth;

uniform sampler2DShadow shadows;

out vec4 pixel;

// Colours leave multiplied by their opacity, so that one pass can both lay smoke over the scene and add light to it.
void main()
{
    float lit = texture(shadows, vec3(constant.a, sunlight.a, shadowDepth.x));
    float opacity = abs(shadowDepth.y);
    pixel = vec4(sqrt(constant.rgb + sunlight.rgb * lit) * opacity, max(shadowDepth.y, 0.0));
}
