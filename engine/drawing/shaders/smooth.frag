uniform sampler2D picture;

out vec4 pixel;

// Pixels to look along an edge for its ends.
const int Reach = 8;

// PERF: green alone tells nearly as much as all three colours together.
float brightness(ivec2 place)
{
    return texelFetch(picture, place, 0).g;
}

void main()
{
    // PERF: derivatives tell of the neighbours in the same block of 2 x 2 pixels, so that only those outside are looked up.
    ivec2 here = ivec2(gl_FragCoord.xy);
    ivec2 outwards = (here & 1) * 2 - 1;
    float own = brightness(here);
    vec2 inner = own - vec2(outwards) * vec2(dFdx(own), dFdy(own));
    vec2 outer = vec2(brightness(here + ivec2(outwards.x, 0)), brightness(here + ivec2(0, outwards.y)));
    vec2 brightest = max(inner, outer);
    vec2 darkest = min(inner, outer);

    // PERF: nearly all pixels end here, and a software renderer skips the rest for whole blocks of them.
    float contrast = max(own, max(brightest.x, brightest.y)) - min(own, min(darkest.x, darkest.y));

    if (contrast < 0.08)
        discard;

    // The edge lies between this pixel and its most different neighbour.
    bool isLevel = brightest.y - darkest.y >= brightest.x - darkest.x;
    ivec2 along = isLevel ? ivec2(1, 0) : ivec2(0, 1);
    ivec2 across = outwards - outwards * along;
    float beyond = isLevel ? outer.y : outer.x;
    float other = isLevel ? inner.y : inner.x;

    if (abs(other - own) > abs(beyond - own))
    {
        across = -across;
        beyond = other;
    }

    // It ends where the brightness halfway across changes: there it steps up or down by a pixel.
    // PERF: looks further apart the further away they are, where a pixel matters less.
    float halfway = 0.5 * (own + beyond);
    float change = 0.25 * abs(own - beyond);
    ivec2 steps = ivec2(Reach);
    vec2 ends = vec2(0.0);

    for (int i = 1; i <= Reach && steps.x == Reach; i += i)
    {
        ends.x = 0.5 * (brightness(here - along * i) + brightness(here - along * i + across)) - halfway;
        steps.x = abs(ends.x) > change ? i : Reach;
    }

    for (int i = 1; i <= Reach && steps.y == Reach; i += i)
    {
        ends.y = 0.5 * (brightness(here + along * i) + brightness(here + along * i + across)) - halfway;
        steps.y = abs(ends.y) > change ? i : Reach;
    }

    // Towards the nearer end, the true edge cuts through the pixels on one side of it.
    float nearest = steps.x < steps.y ? ends.x : ends.y;
    float share = (nearest < 0.0) == (own < halfway) ? 0.0 : 0.5 - (float(min(steps.x, steps.y)) - 0.5) / float(steps.x + steps.y - 1);

    // Slanting edges and thin things differ from most of their neighbours.
    float lone = smoothstep(0.0, 1.0, abs(0.25 * dot(inner + outer, vec2(1.0)) - own) / contrast);
    share = max(share, 0.75 * lone * lone);
    pixel = vec4(mix(texelFetch(picture, here, 0).rgb, texelFetch(picture, here + across, 0).rgb, share), 1.0);
}
