using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Puts models into the world, corner by corner. A figure has a few hundred corners that each follow one bone, so the
/// processor is done with a crowd in half a millisecond, and everything that moves is drawn with a single call.
/// </summary>
internal sealed class ModelWriter
{
    private Matrix4x4[] _poses = new Matrix4x4[32];

    /// <summary>Around the corners written since this was last set to <see cref="Bounds.Empty"/>.</summary>
    public Bounds Written { get; set; }

    /// <summary>Writes one part's corners and returns the number of the first one, counted as if the whole model had been written.</summary>
    public int Write(MeshBuffer target, ModelRenderer renderer, in ModelPart part, in Look look)
    {
        var first = target.VertexCount;
        var source = renderer.Model!.Vertices.AsSpan(part.FirstVertex, part.VertexCount);
        var written = target.TakeVertices(source.Length);
        Written = Written.With(Write(source, Poses(renderer), look, written));

        if (renderer.Model.IsMark)
            Uncover(written);

        return first - part.FirstVertex;
    }

    /// <summary>Writes what throws a figure's shadow, and returns the number of its first corner.</summary>
    public int Write(MeshBuffer target, ModelRenderer renderer, ModelOutline outline)
    {
        var first = target.VertexCount;
        Written = Written.With(Write(outline.Vertices, Poses(renderer), default, target.TakeVertices(outline.Vertices.Length)));
        return first;
    }

    // PERF: left to itself, the runtime takes ten seconds to optimise the loops over all corners.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static Bounds Write(ReadOnlySpan<ModelVertex> source, ReadOnlySpan<Matrix4x4> poses, in Look look, Span<SceneVertex> target)
    {
        var (min, max) = (Bounds.Empty.Min, Bounds.Empty.Max);

        for (var i = 0; i < source.Length; i++)
        {
            ref readonly var vertex = ref source[i];
            ref readonly var pose = ref poses[vertex.Bone];
            var place = Vector3.Transform(vertex.Position, pose);
            var normal = Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, pose));
            (min, max) = (Vector3.MinNative(min, place), Vector3.MaxNative(max, place));
            target[i] = new SceneVertex(place, SceneVertex.PackNormal(normal, look.Rim), look.Apply(vertex.Color), look.Extra);
        }

        return new Bounds(min, max);
    }

    /// <summary>A mark's alpha is opacity where other models have their glow, and nothing shades it.</summary>
    private static void Uncover(Span<SceneVertex> vertices)
    {
        foreach (ref var vertex in vertices)
        {
            var opacity = (vertex.Color >> 24) * (vertex.Extra >> 24) / 255;
            vertex = vertex with { Color = vertex.Color | 0xFF000000, Extra = (vertex.Extra & 0xFFFFFF) | (opacity << 24) };
        }
    }

    /// <summary>From the resting model to the world, for each bone.</summary>
    private ReadOnlySpan<Matrix4x4> Poses(ModelRenderer renderer)
    {
        var matrix = renderer.Transform.Matrix;

        if (renderer.Model!.Skeleton is not { } skeleton)
        {
            _poses[0] = matrix;
            return _poses.AsSpan(0, 1);
        }

        var bones = renderer.Bones;

        if (bones.Length > _poses.Length)
            Array.Resize(ref _poses, bones.Length);

        for (var i = 0; i < bones.Length; i++)
            _poses[i] = skeleton.FromRest[i] * bones[i] * matrix;

        return _poses.AsSpan(0, bones.Length);
    }
}
