namespace Engine;

/// <summary>A loaded scene: the root objects that came with it, and all that was made in it since.</summary>
public sealed class Scene
{
    private readonly List<SceneObject> _roots = [];

    internal Scene(string name, Container services)
    {
        Name = name;
        Services = services;
    }

    public string Name { get; }

    public IReadOnlyList<SceneObject> Roots => _roots;

    /// <summary>Offers what the scene's installers have bound, and all that the project offers.</summary>
    public Container Services { get; }

    /// <summary>The first matching component, or nothing.</summary>
    public T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (var root in _roots)
        {
            if (root.GetInChildren<T>(includeInactive) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>Appends all matching components.</summary>
    public void FindAll<T>(List<T> found, bool includeInactive = false) where T : class
    {
        foreach (var root in _roots)
            root.GetAllInChildren(found, includeInactive);
    }

    public override string ToString() => Name;

    internal void Add(SceneObject root) => _roots.Add(root);

    internal void Remove(SceneObject root)
    {
        // Short-lived objects are mostly at the end of the list.
        if (_roots.LastIndexOf(root) is var place and >= 0)
            _roots.RemoveAt(place);
    }
}
