namespace Engine;

/// <summary>Joins models that were made for the same body into one, so that a figure put together from parts is drawn as a whole.</summary>
internal static class ModelParts
{
    /// <summary>
    /// Bones of the same name become one, as they rest in the first model that has them. Each model keeps its own
    /// stretch of triangles, and so its own material.
    /// </summary>
    public static Model Join(IReadOnlyList<Model> models)
    {
        var bones = new List<Bone>();
        var vertices = new List<ModelVertex>(models.Sum(model => model.Vertices.Length));
        var indices = new List<int>(models.Sum(model => model.Indices.Length));
        var parts = new List<ModelPart>();
        var points = new List<ModelPoint>();

        foreach (var model in models)
        {
            var places = Join(bones, model.Skeleton);
            var (firstVertex, firstIndex) = (vertices.Count, indices.Count);
            vertices.AddRange(model.Vertices.Select(vertex => vertex with { Bone = places[vertex.Bone] }));
            indices.AddRange(model.Indices.Select(index => index + firstVertex));
            parts.AddRange(model.Parts.Select(part => part with
            {
                FirstVertex = part.FirstVertex + firstVertex,
                FirstIndex = part.FirstIndex + firstIndex,
            }));
            points.AddRange(model.Points.Select(point => point with { Bone = point.Bone < 0 ? -1 : places[point.Bone] }));
        }

        return new Model([.. vertices], [.. indices], bones.Count == 0 ? null : new Skeleton(bones), [.. parts], [.. points])
        {
            Name = string.Join('+', models.Select(model => model.Name)),
        };
    }

    /// <summary>The number in the joint skeleton of each bone.</summary>
    private static int[] Join(List<Bone> bones, Skeleton? skeleton)
    {
        if (skeleton is null)
            return [0];

        var places = new int[skeleton.Bones.Count];

        for (var i = 0; i < places.Length; i++)
        {
            var bone = skeleton.Bones[i];
            places[i] = bones.FindIndex(known => known.Name == bone.Name);

            if (places[i] >= 0)
                continue;

            places[i] = bones.Count;
            bones.Add(bone with { Parent = bone.Parent < 0 ? -1 : places[bone.Parent] });
        }

        return places;
    }
}
