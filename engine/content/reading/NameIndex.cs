namespace Engine;

/// <summary>All objects of one scene or template by name, while it is built.</summary>
internal sealed class NameIndex
{
    private readonly Dictionary<string, List<SceneObject>> _objects = [];

    /// <summary>The names in one tree, or all of them.</summary>
    public IEnumerable<string> Below(SceneObject? root) =>
        _objects.Where(named => root is null || named.Value.Exists(called => root.Transform.Holds(called.Transform))).Select(named => named.Key);

    public void Add(SceneObject named)
    {
        if (!_objects.TryGetValue(named.Name, out var same))
            _objects.Add(named.Name, same = []);

        same.Add(named);
    }

    /// <summary>The objects at the end of a path of names, which may begin anywhere.</summary>
    public IEnumerable<SceneObject> Called(string[] path) =>
        _objects.TryGetValue(path[^1], out var same) ? same.Where(candidate => Ends(candidate, path)) : [];

    /// <summary>Appends the objects at the end of a path of names within one tree.</summary>
    public static void Search(Transform from, string[] path, List<SceneObject> found)
    {
        if (Ends(from.Object, path))
            found.Add(from.Object);

        foreach (var child in from.ChildList)
            Search(child, path, found);
    }

    private static bool Ends(SceneObject candidate, string[] names)
    {
        var at = candidate.Transform;

        for (var i = names.Length - 1; i >= 0; i--, at = at.Parent)
        {
            if (at is null || at.Object.Name != names[i])
                return false;
        }

        return true;
    }
}
