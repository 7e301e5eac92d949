in vec4 constant;
in vec4 sunlight;
in vec2 shadowDepth;

uniform sampler2DShadow shadows;

out vec4 pixel;

void main()
{
    float lit = texture(shadows, vec3(constant.a, sunlight.a, shadowDepth.x));
    pixel = vec4(sqrt(constant.rgb + sunlight.rgb * lit), 1.0);
}
