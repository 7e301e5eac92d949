layout(location = 0) in vec3 place;
layout(location = 1) in vec4 normal;
layout(location = 2) in vec4 color;
layout(location = 3) in vec4 extra; // the bright colour of edges and lines; alpha is opacity

out vec4 body;
out vec4 bright; // a: how much of an edge this is
out float height;

void main()
{
    float edge = 1.0 - abs(dot(normal.xyz, normalize(eye.xyz - place)));
    body = vec4(color.rgb * (0.85 + 0.15 * normal.y), extra.a);
    bright = vec4(extra.rgb, edge * sqrt(edge));
    height = place.y;
    gl_Position = toClip * vec4(place, 1.0);
}
