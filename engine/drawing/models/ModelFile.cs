using System.Numerics;
using SharpGLTF.Schema2;

namespace Engine;

/// <summary>Reads .glb files: metres, y up, one mesh, sRGB colours with baked shade, at most one bone a vertex.</summary>
internal static class ModelFile
{
    /// <exception cref="ContentException">The file is damaged or holds no mesh.</exception>
    public static Model Load(string path)
    {
        var file = GltfFile.Open(path);
        var body = file.LogicalNodes.FirstOrDefault(node => node.Mesh is not null)
            ?? throw new ContentException($"{path} holds no mesh. Export the body with its skeleton.");
        var bones = SkinBones.Read(body.Skin);
        var vertices = new List<ModelVertex>();
        var indices = new List<int>();
        var parts = new List<ModelPart>();

        foreach (var primitive in body.Mesh.Primitives)
        {
            var (firstVertex, firstIndex) = (vertices.Count, indices.Count);
            indices.AddRange(primitive.GetIndices().Select(index => firstVertex + (int)index));
            AddVertices(vertices, primitive, bones);
            parts.Add(new ModelPart(firstVertex, vertices.Count - firstVertex, firstIndex, indices.Count - firstIndex));
        }

        return new Model([.. vertices], [.. indices], bones.Skeleton, [.. parts], ReadPoints(file, bones))
        {
            IsMark = body.Mesh.Primitives.All(primitive => primitive.Material?.Alpha == AlphaMode.BLEND),
        };
    }

    private static void AddVertices(List<ModelVertex> vertices, MeshPrimitive primitive, SkinBones bones)
    {
        var positions = primitive.GetVertexAccessor("POSITION").AsVector3Array();
        var normals = primitive.GetVertexAccessor("NORMAL")?.AsVector3Array();
        var colors = primitive.GetVertexAccessor("COLOR_0")?.AsColorArray(1);
        var joints = primitive.GetVertexAccessor("JOINTS_0")?.AsVector4Array();

        for (var i = 0; i < positions.Count; i++)
        {
            vertices.Add(new ModelVertex(
                GltfSpace.ToWorld(positions[i]),
                Color.FromVector(colors?[i] ?? Vector4.One).ToBytes(),
                GltfSpace.ToWorld(normals?[i] ?? Vector3.UnitY),
                joints is null ? 0 : bones.Order[(int)joints[i].X]));
        }
    }

    /// <summary>All nodes that are neither bone nor body: the places where something is held or comes out.</summary>
    private static ModelPoint[] ReadPoints(ModelRoot file, SkinBones bones) => [.. file.LogicalNodes
        .Where(node => node.Mesh is null && node.VisualParent is not null && !bones.Contains(node))
        .Select(node =>
        {
            var bone = bones.IndexAbove(node);
            var pose = GltfSpace.ToWorld(node.WorldMatrix);
            return new ModelPoint(node.Name, bone, bone < 0 ? pose : pose * bones.Skeleton!.FromRest[bone]);
        })];
}
