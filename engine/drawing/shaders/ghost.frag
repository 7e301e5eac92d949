in vec4 body;
in vec4 bright;
in float height;

out vec4 pixel;

const float LineGap = 0.14;
const float ClimbSpeed = 0.3;

void main()
{
    float at = abs(fract((height - eye.w * ClimbSpeed) / LineGap) - 0.5);
    float line = 1.0 - smoothstep(0.02, 0.1, at);
    pixel = vec4(mix(body.rgb, bright.rgb, clamp(bright.a + line * 0.4, 0.0, 1.0)), body.a);
}
