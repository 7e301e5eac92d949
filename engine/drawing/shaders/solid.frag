in vec3 constant;
in vec3 sunlight;
in vec3 onMap;

uniform sampler2DShadow shadows;

out vec4 pixel;

void main()
{
    float lit = texture(shadows, onMap);
    pixel = vec4(sqrt(constant + sunlight * lit), 1.0);
}
