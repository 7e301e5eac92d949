using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Writes simple shapes in one colour: balls, ribbons, soft discs.</summary>
internal static class ShapeWriter
{
    /// <summary>How far from the middle to the rim, and how much of the opacity is left there.</summary>
    private static readonly (float Radius, float Share)[] SoftRings = [(0.3f, 0.8f), (0.6f, 0.32f), (1, 0)];
    private static readonly (float Radius, float Share)[] SmallSoftRings = [(1.07f, 0)];

    /// <param name="target">Where to write.</param>
    /// <param name="list">The list that takes the triangles.</param>
    /// <param name="shape">What to write.</param>
    /// <param name="pose">From the shape to the world.</param>
    /// <param name="color">Alpha is opacity.</param>
    /// <param name="glow">From 0, lit, to 1, shining by itself.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Write(MeshBuffer target, int list, Shape shape, in Matrix4x4 pose, Color color, float glow)
    {
        var first = target.VertexCount;
        var vertices = target.TakeVertices(shape.Points.Length);
        var surface = color.WithAlpha(glow).ToBytes();
        var extra = Opacity(color.A);

        for (var i = 0; i < vertices.Length; i++)
        {
            var normal = Vector3.Normalize(Vector3.TransformNormal(shape.Normals[i], pose));
            vertices[i] = new SceneVertex(Vector3.Transform(shape.Points[i], pose), SceneVertex.PackNormal(normal), surface, extra);
        }

        target[list].Add(shape.Indices, first);
    }

    /// <summary>A disc that fades towards its rim; right and up span it.</summary>
    public static void WriteSoftDisc(MeshBuffer target, int list, Vector3 center, Vector3 right, Vector3 up, Color color, bool isLight)
    {
        var sides = Math.Min(6 + (int)(right.Length() * 5), 20);
        var rings = right.Length() < 1 ? SmallSoftRings : SoftRings;
        var first = target.VertexCount;
        var vertices = target.TakeVertices(1 + (rings.Length * sides));
        var surface = color.WithAlpha(1).ToBytes();
        var normal = isLight ? 0 : SceneVertex.PackNormal(Vector3.UnitY);
        vertices[0] = new SceneVertex(center, normal, surface, Opacity(color.A));

        for (var side = 0; side < sides; side++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * side / sides);
            var way = (right * cos) + (up * sin);

            for (var ring = 0; ring < rings.Length; ring++)
            {
                var (radius, share) = rings[ring];
                vertices[1 + (ring * sides) + side] = new SceneVertex(center + (way * radius), normal, surface, Opacity(color.A * share));
            }

            var here = first + 1 + side;
            var next = first + 1 + ((side + 1) % sides);
            target[list].AddTriangle(first, here, next);

            for (var ring = 0; ring < (rings.Length - 1) * sides; ring += sides)
                target[list].AddQuad(here + ring, here + ring + sides, next + ring + sides, next + ring);
        }
    }

    /// <summary>Opens a ribbon or carries it on: two corners across, joined to the last two unless it begins.</summary>
    public static void WriteRibbon(MeshBuffer target, int list, Vector3 place, Vector3 across, Color color, bool begins)
    {
        var first = target.VertexCount;
        var vertices = target.TakeVertices(2);
        var surface = color.WithAlpha(1).ToBytes();
        var normal = SceneVertex.PackNormal(Vector3.UnitY);
        vertices[0] = new SceneVertex(place - across, normal, surface, Opacity(color.A));
        vertices[1] = new SceneVertex(place + across, normal, surface, Opacity(color.A));

        if (!begins)
            target[list].AddQuad(first - 2, first - 1, first + 1, first);
    }

    private static uint Opacity(float opacity) => (uint)(Math.Clamp(opacity, 0, 1) * 255) << 24;
}
