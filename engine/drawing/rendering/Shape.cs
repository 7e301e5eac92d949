using System.Numerics;

namespace Engine;

/// <summary>Small ready-made meshes of size 1 for particles.</summary>
internal sealed class Shape
{
    /// <summary>The half of a ball that the camera sees. The larger it looks, the more triangles it takes to be round.</summary>
    public static readonly Shape SmallDome = MakeDome(sides: 7, rings: 1);
    public static readonly Shape Dome = MakeDome(sides: 10, rings: 2);
    public static readonly Shape LargeDome = MakeDome(sides: 14, rings: 3);

    public static readonly Shape Bit = MakeBit();

    /// <summary>A square that faces the camera and stands in for a bit of a few pixels.</summary>
    public static readonly Shape Speck = MakeSpeck();

    public static readonly Shape Ring = MakeRing(20, 0.42f);

    /// <summary>A thin wedge whose tail ends in a point.</summary>
    public static readonly Shape Streak = new(
        [new(-0.07f, 0, 0), new(0.07f, 0, 0), new(0, 0, -1)],
        [Vector3.UnitY, Vector3.UnitY, Vector3.UnitY],
        [0, 2, 1]);

    /// <summary>Four points in the plane that faces the camera.</summary>
    public static readonly Shape Star = MakeStar();

    private Shape(Vector3[] points, Vector3[] normals, int[] indices)
    {
        (Points, Normals, Indices) = (points, normals, indices);

        // Triangles run counter-clockwise as seen from their front, which in a left-handed world
        // lies against their cross product.
        for (var i = 0; i < indices.Length; i += 3)
        {
            var (a, b, c) = (indices[i], indices[i + 1], indices[i + 2]);

            if (Vector3.Dot(Vector3.Cross(points[b] - points[a], points[c] - points[a]), normals[a] + normals[b] + normals[c]) > 0)
                (indices[i + 1], indices[i + 2]) = (c, b);
        }
    }

    public Vector3[] Points { get; }

    public Vector3[] Normals { get; }

    public int[] Indices { get; }

    /// <summary>Rings round a tip that points against z.</summary>
    private static Shape MakeDome(int sides, int rings)
    {
        List<Vector3> normals = [-Vector3.UnitZ];
        var indices = new List<int>();

        for (var ring = 1; ring <= rings; ring++)
        {
            var (radius, height) = MathF.SinCos(MathF.PI / 2 * ring / rings);
            var first = normals.Count;

            for (var side = 0; side < sides; side++)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * side / sides);
                normals.Add(new Vector3(sin * radius, cos * radius, -height));
                var (here, next) = (first + side, first + ((side + 1) % sides));
                indices.AddRange(ring == 1 ? [0, here, next] : [here - sides, here, next, here - sides, next, next - sides]);
            }
        }

        return new Shape([.. normals.Select(normal => normal / 2)], [.. normals], [.. indices]);
    }

    /// <summary>A crooked little block, shaded like a round one.</summary>
    private static Shape MakeBit()
    {
        Vector3[] points =
        [
            new(-0.5f, -0.4f, -0.3f), new(0.4f, -0.5f, -0.35f), new(0.5f, 0.35f, -0.25f), new(-0.4f, 0.5f, -0.35f),
            new(-0.45f, -0.35f, 0.3f), new(0.5f, -0.4f, 0.25f), new(0.35f, 0.45f, 0.35f), new(-0.5f, 0.4f, 0.25f),
        ];
        int[] indices = [0, 2, 1, 0, 3, 2, 4, 5, 6, 4, 6, 7, 0, 1, 5, 0, 5, 4, 3, 7, 6, 3, 6, 2, 1, 2, 6, 1, 6, 5, 0, 4, 7, 0, 7, 3];
        return new Shape(points, [.. points.Select(Vector3.Normalize)], indices);
    }

    private static Shape MakeSpeck()
    {
        Vector3[] points = [new(-0.45f, -0.45f, -0.4f), new(0.45f, -0.45f, -0.4f), new(0.45f, 0.45f, -0.4f), new(-0.45f, 0.45f, -0.4f)];
        return new Shape(points, [.. points.Select(Vector3.Normalize)], [0, 1, 2, 0, 2, 3]);
    }

    private static Shape MakeStar()
    {
        var points = new Vector3[9];
        var indices = new List<int>();

        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 8);
            points[i + 1] = new Vector3(sin, cos, 0) * (i % 2 == 0 ? 0.5f : 0.14f);
            indices.AddRange([0, i + 1, ((i + 1) % 8) + 1]);
        }

        return new Shape(points, [.. points.Select(_ => -Vector3.UnitZ)], [.. indices]);
    }

    private static Shape MakeRing(int sides, float inside)
    {
        var points = new List<Vector3>();
        var indices = new List<int>();

        for (var i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / sides);
            points.Add(new Vector3(sin, 0, cos) * inside);
            points.Add(new Vector3(sin, 0, cos) / 2);
            var (a, b) = (i * 2, (i + 1) % sides * 2);
            indices.AddRange([a, a + 1, b + 1, a, b + 1, b]);
        }

        return new Shape([.. points], [.. points.Select(_ => Vector3.UnitY)], [.. indices]);
    }
}
