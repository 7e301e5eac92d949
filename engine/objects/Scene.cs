namespace Engine;

/// <summary>A loaded scene: the root objects that came with it, and all that was made in it since.</summary>
public sealed class Scene(string name)
{
    private readonly List<SceneObject> _roots = [];

    public string Name { get; } = name;

    public IReadOnlyList<SceneObject> Roots => _roots;

    internal void Add(SceneObject root) => _roots.Add(root);

    internal void Remove(SceneObject root) => _roots.Remove(root);

    public override string ToString() => Name;
}
