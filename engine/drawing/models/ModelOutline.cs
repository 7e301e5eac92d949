using System.Numerics;

namespace Engine;

/// <summary>
/// What a figure's shadow shows of it: one convex block around the corners of each bone. That takes a third of the
/// triangles, and looks the same on the ground.
/// </summary>
internal sealed class ModelOutline
{
    /// <summary>In metres. Corners that lie closer together are one.</summary>
    private const float SmallestDetail = 0.12f;

    private static readonly Vector3[] Directions = [.. AllDirections()];
    private static readonly Vector3[] RoughDirections = [.. Directions.Where(way => way.X * way.Y * way.Z != 0)];

    private ModelOutline(ModelVertex[] vertices, int[] indices) => (Vertices, Indices) = (vertices, indices);

    public ModelVertex[] Vertices { get; }

    public int[] Indices { get; }

    /// <param name="isRough">One block with eight corners for a whole arm or leg, which halves the triangles again.</param>
    public static ModelOutline Of(Model model, bool isRough)
    {
        var skeleton = model.Skeleton!;
        var limbs = Enumerable.Range(0, skeleton.Bones.Count).Select(bone => isRough ? LimbOf(skeleton, bone) : bone).ToArray();
        var vertices = new List<ModelVertex>();
        var indices = new List<int>();

        foreach (var limb in model.Vertices.Select(vertex => limbs[vertex.Bone]).Distinct())
        {
            var first = vertices.Count;

            foreach (var way in isRough ? RoughDirections : Directions)
                AddIfApart(vertices, first, Outmost(model, limbs, limb, way));

            AddHull(vertices, first, indices);
        }

        return new ModelOutline([.. vertices], [.. indices]);
    }

    /// <summary>The first bone of a chain without branches.</summary>
    private static int LimbOf(Skeleton skeleton, int bone) =>
        skeleton.Bones[bone].Parent is >= 0 and var parent && skeleton.Bones.Count(other => other.Parent == parent) == 1 ? LimbOf(skeleton, parent) : bone;

    /// <summary>The corner of a limb that lies farthest in a direction.</summary>
    /// <param name="limbs">The limb of each bone.</param>
    private static ModelVertex Outmost(Model model, int[] limbs, int limb, Vector3 way)
    {
        var (outmost, farthest) = (default(ModelVertex), float.NegativeInfinity);

        foreach (ref readonly var vertex in model.Vertices.AsSpan())
        {
            if (limbs[vertex.Bone] == limb && Vector3.Dot(vertex.Position, way) is var reach && reach > farthest)
                (outmost, farthest) = (vertex, reach);
        }

        return outmost;
    }

    private static void AddIfApart(List<ModelVertex> vertices, int first, ModelVertex corner)
    {
        for (var known = first; known < vertices.Count; known++)
        {
            if (Vector3.Distance(vertices[known].Position, corner.Position) <= SmallestDetail)
                return;
        }

        vertices.Add(corner);
    }

    /// <summary>Adds every triangle that has all other corners behind it.</summary>
    private static void AddHull(List<ModelVertex> vertices, int first, List<int> indices)
    {
        for (var a = first; a < vertices.Count; a++)
        {
            for (var b = first; b < vertices.Count; b++)
            {
                for (var c = first; c < vertices.Count; c++)
                {
                    // Each triangle is found once, beginning with its lowest number.
                    if (a < b && a < c && b != c && IsOutside(vertices, first, a, b, c))
                        indices.AddRange(a, b, c);
                }
            }
        }
    }

    private static bool IsOutside(List<ModelVertex> vertices, int first, int a, int b, int c)
    {
        // Fronts lie against the cross product in a left-handed world.
        var front = -Vector3.Cross(Shifted(vertices, b) - Shifted(vertices, a), Shifted(vertices, c) - Shifted(vertices, a));

        for (var other = first; other < vertices.Count; other++)
        {
            if (other != a && other != b && other != c && Vector3.Dot(Shifted(vertices, other) - Shifted(vertices, a), front) > 0)
                return false;
        }

        return true;
    }

    /// <summary>Moved by less than a hair, so that no four corners share a plane and each side gets just enough triangles.</summary>
    private static Vector3 Shifted(List<ModelVertex> vertices, int i) =>
        vertices[i].Position + (new Vector3(i * 7 % 11, i * 5 % 13, i * 3 % 17) * 1e-5f);

    private static IEnumerable<Vector3> AllDirections()
    {
        for (var x = -1; x <= 1; x++)
        {
            for (var y = -1; y <= 1; y++)
            {
                for (var z = -1; z <= 1; z++)
                {
                    // The directions to the sides and the corners of a box, but not to its edges.
                    if (Math.Abs(x) + Math.Abs(y) + Math.Abs(z) is 1 or 3)
                        yield return Vector3.Normalize(new Vector3(x, y, z));
                }
            }
        }
    }
}
