layout(location = 0) in vec3 place;
layout(location = 1) in vec4 normal;   // w: rim light, above 0 a friend's, below 0 an enemy's
layout(location = 2) in vec4 color;    // as a picture shows it; alpha is glow
layout(location = 3) in vec4 extra;    // light of its own; alpha is opacity, and at 0 shadows pass the surface by

// The pixel is sqrt(constant + sunlight * shadow): everything but the shadow is known here.
out vec3 constant;
out vec3 sunlight;
out vec3 unshadowed;
out float opacity; // negative for light without a surface
out vec3 onMap;
out vec3 where;

void main()
{
    where = place;
    vec3 toEye = eye.xyz - place;
    float distance = length(toEye);
    float fog = clamp((distance - fogReach.x) * fogReach.y, 0.0, 1.0) * fogColor.w;
    vec3 surface = color.rgb * color.rgb;

    vec3 light = mix(ground.rgb, sky.rgb, 0.5 + 0.33 * normal.y);

    for (int i = 0; i < int(fogReach.z); i++)
    {
        vec3 toLamp = lamps[i].xyz - place;
        float nearness = max(1.0 - dot(toLamp, toLamp) * lamps[i].w, 0.0);
        light += lampColors[i].rgb * (nearness * nearness * (0.4 + 0.6 * max(dot(normal.xyz, normalize(toLamp)), 0.0)));
    }

    float edge = 1.0 - clamp(dot(normal.xyz, toEye) / distance, 0.0, 1.0);
    vec3 rim = (normal.w > 0.0 ? friendRim.rgb : enemyRim.rgb) * (abs(normal.w) * edge * edge * sqrt(edge));

    // Where no lamp shines, figures get a light of their own and scenery sinks into the gloom.
    float darkness = max(1.0 - light.r, 0.0);
    light += figureLight.rgb * (darkness * abs(normal.w) * (1.0 - edge));
    vec3 dim = gloom.rgb * (dot(surface, vec3(0.8, 0.0, 0.2)) * darkness * (1.0 - abs(normal.w)));

    constant = (mix(surface * light + dim, surface, color.a) + rim + extra.rgb * extra.rgb) * (1.0 - fog) + fogColor.rgb * fog;
    sunlight = surface * sun.rgb * (max(dot(normal.xyz, sunFrom.xyz), 0.0) * (1.0 - color.a) * (1.0 - fog));
    unshadowed = sqrt(constant + sunlight);

    // Tested a little above the surface, or it would shadow itself.
    onMap = (toShadow * vec4(place + normal.xyz * 0.03 + sunFrom.xyz * 0.04, 1.0)).xyz;

    if (extra.a == 0.0)
        onMap.z = 0.0;

    opacity = normal.xyz == vec3(0.0) ? -extra.a : extra.a;
    gl_Position = toClip * vec4(place, 1.0);
}
