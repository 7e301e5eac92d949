/*
 * Builds a Model from the first node that has a mesh. Load sizes one vertex and one index array
 * for the whole mesh, then lets ReadIndices and ReadVertices fill a separate range of both for
 * each primitive, which becomes a ModelPart. The bones are read first, because vertices and points
 * both need them to find their bone. Numbers come straight from the file's bytes where Packed can
 * view them, and otherwise through the library's slower conversion.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SharpGLTF.Schema2;

namespace Engine;

/// <summary>Reads .glb files: metres, y up, one mesh, sRGB colours with baked shade, at most one bone a vertex.</summary>
internal static class ModelFile
{
    /// <exception cref="ContentException">The file is damaged or holds no mesh.</exception>
    public static Model Load(string path)
    {
        var file = GltfFile.Open(path);
        // Further nodes with a mesh are ignored: they add no vertices, and ReadPoints passes over
        // them too.
        var body = file.LogicalNodes.FirstOrDefault(node => node.Mesh is not null)
            ?? throw new ContentException($"{path} holds no mesh. Export the body with its skeleton.");
        var bones = SkinBones.Read(body.Skin);
        var vertices = new ModelVertex[body.Mesh.Primitives.Sum(primitive => primitive.GetVertexAccessor("POSITION").Count)];
        var indices = new int[body.Mesh.Primitives.Sum(primitive => primitive.IndexAccessor.Count)];
        var parts = new List<ModelPart>();
        var part = default(ModelPart);

        foreach (var primitive in body.Mesh.Primitives)
        {
            // Each part begins where the last one ended, and the default part before the loop
            // makes the first begin at 0. After a part with 100 vertices and 300 indices, the next
            // begins at vertex 100 and index 300.
            part = new ModelPart(
                part.FirstVertex + part.VertexCount, primitive.GetVertexAccessor("POSITION").Count, part.FirstIndex + part.IndexCount, primitive.IndexAccessor.Count);
            ReadIndices(primitive.IndexAccessor, part.FirstVertex, indices.AsSpan(part.FirstIndex, part.IndexCount));
            ReadVertices(primitive, bones, vertices.AsSpan(part.FirstVertex, part.VertexCount));
            parts.Add(part);
        }

        // A single part that doesn't blend makes this an ordinary model, whose alpha means glow
        // instead of opacity.
        return new Model(vertices, indices, bones.Skeleton, [.. parts], ReadPoints(file, bones))
        {
            IsMark = body.Mesh.Primitives.All(primitive => primitive.Material?.Alpha == AlphaMode.BLEND),
        };
    }

    private static void ReadIndices(Accessor source, int firstVertex, Span<int> indices)
    {
        var packed = Packed<ushort>(source, EncodingType.UNSIGNED_SHORT);
        var other = packed.IsEmpty ? source.AsIndicesArray() : null;

        // The file counts vertices from 0 in each primitive, but the parts share one array: index
        // 5 of a part that begins at vertex 100 becomes 105.
        for (var i = 0; i < indices.Length; i++)
            indices[i] = firstVertex + (other is null ? packed[i] : (int)other[i]);
    }

    private static void ReadVertices(MeshPrimitive primitive, SkinBones bones, Span<ModelVertex> vertices)
    {
        var positions = Vectors(primitive.GetVertexAccessor("POSITION"));
        var normals = Vectors(primitive.GetVertexAccessor("NORMAL"));
        var colors = Colors(primitive.GetVertexAccessor("COLOR_0"));
        var joints = primitive.GetVertexAccessor("JOINTS_0")?.AsVector4Array();

        for (var i = 0; i < vertices.Length; i++)
        {
            // Only the first joint counts, and weights aren't read. Without colours a vertex is
            // white with full alpha, without normals it faces up, and without joints it follows
            // bone 0.
            vertices[i] = new ModelVertex(
                GltfSpace.ToWorld(positions[i]),
                colors?[i] ?? uint.MaxValue,
                GltfSpace.ToWorld(normals.IsEmpty ? Vector3.UnitY : normals[i]),
                joints is null ? 0 : bones.Order[(int)joints[i].X]);
        }
    }

    private static ReadOnlySpan<Vector3> Vectors(Accessor? source) =>
        source is null ? [] : Packed<Vector3>(source, EncodingType.FLOAT) is { IsEmpty: false } packed ? packed : source.AsVector3Array().ToArray();

    private static uint[]? Colors(Accessor? source)
    {
        if (source is null)
            return null;

        var packed = Packed<ulong>(source, EncodingType.UNSIGNED_SHORT);

        // Colours that aren't four 16-bit channels end up here; those without alpha get 1.
        if (packed.IsEmpty)
            return [.. source.AsColorArray(1).Select(color => Color.FromVector(color).ToBytes())];

        var channels = MemoryMarshal.Cast<ulong, ushort>(packed);
        var colors = new uint[packed.Length];

        // Rounds 16 bits to 8, as 65535 is 255 * 257: 128 gives 0, 129 gives 1 and 65535 gives
        // 255. Red lands in the lowest byte, alpha in the highest.
        for (var i = 0; i < channels.Length; i++)
            colors[i / 4] |= (uint)((channels[i] + 128) / 257) << (i % 4 * 8);

        return colors;
    }

    /// <summary>
    /// The values as they lie in the file, if they are packed the way our scripts write them; otherwise none.
    /// PERF: the library's lists convert number by number, which takes over a second for all models.
    /// </summary>
    private static unsafe ReadOnlySpan<T> Packed<T>(Accessor source, EncodingType encoding) where T : unmanaged =>
        source is { IsSparse: false, SourceBufferView: { ByteStride: 0 } view } && source.Encoding == encoding && source.Format.ByteSize == sizeof(T)
            ? MemoryMarshal.Cast<byte, T>(view.Content.AsSpan(source.ByteOffset))[..source.Count]
            : [];

    /// <summary>All nodes that are neither bone nor body: the places where something is held or comes out.</summary>
    private static ModelPoint[] ReadPoints(ModelRoot file, SkinBones bones) => [.. file.LogicalNodes
        .Where(node => node.Mesh is null && node.VisualParent is not null && !bones.Contains(node))
        .Select(node =>
        {
            // A negative number means that no bone is above the node, so its pose stays in the
            // model's space.
            var bone = bones.IndexAbove(node);
            var pose = GltfSpace.ToWorld(node.WorldMatrix);
            return new ModelPoint(node.Name, bone, bone < 0 ? pose : pose * bones.Skeleton!.FromRest[bone]);
        })];
}
