in vec3 constant;
in vec3 sunlight;
in float opacity;
in vec3 onMap;
in vec3 where;

uniform sampler2DShadow shadows;

out vec4 pixel;

float hash(vec3 cell)
{
    return fract(sin(dot(cell, vec3(12.9898, 78.233, 37.719))) * 43758.5453);
}

float noise(vec3 at)
{
    vec3 cell = floor(at);
    vec3 f = smoothstep(0.0, 1.0, at - cell);
    vec4 near = vec4(hash(cell), hash(cell + vec3(1, 0, 0)), hash(cell + vec3(0, 1, 0)), hash(cell + vec3(1, 1, 0)));
    vec4 far = vec4(hash(cell + vec3(0, 0, 1)), hash(cell + vec3(1, 0, 1)), hash(cell + vec3(0, 1, 1)), hash(cell + vec3(1, 1, 1)));
    vec4 depth = mix(near, far, f.z);
    vec2 row = mix(depth.xz, depth.yw, f.x);
    return mix(row.x, row.y, f.y);
}

void main()
{
    // Smooth noise rarely strays far from the middle; stretched, it is eaten away evenly.
    float solidity = clamp((noise(where * 7.0) - 0.5) * 1.5 + 0.5, 0.0, 1.0);
    float left = solidity - opacity * 1.02 + 0.01;

    if (left < 0.0)
        discard;

    float lit = texture(shadows, onMap);
    vec3 color = sqrt(constant + sunlight * lit);
    pixel = vec4(mix(vec3(1.0, 0.85, 0.55), color, smoothstep(0.0, 0.08, left)), 1.0);
}
