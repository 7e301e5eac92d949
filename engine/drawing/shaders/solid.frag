in vec3 constant;
in vec3 sunlight;
in vec3 onMap;

uniform sampler2DShadow shadows;

out vec4 pixel;

void main()
{
#ifdef SOFT
    const float Reach = 0.0007;
    float lit = 0.25 * (
        texture(shadows, onMap + vec3(-Reach, -0.3 * Reach, 0.0)) + texture(shadows, onMap + vec3(0.3 * Reach, -Reach, 0.0)) +
        texture(shadows, onMap + vec3(Reach, 0.3 * Reach, 0.0)) + texture(shadows, onMap + vec3(-0.3 * Reach, Reach, 0.0)));
#else
    float lit = texture(shadows, onMap);
#endif
    pixel = vec4(sqrt(constant + sunlight * lit), 1.0);
}
