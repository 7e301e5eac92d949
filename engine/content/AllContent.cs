namespace Engine;

/// <summary>All content at once. Nothing in it is alive.</summary>
public sealed class AllContent
{
    internal AllContent(World world, bool skipsBases)
    {
        World = world;
        Scenes = world.Scenes.AllNames.ToDictionary(name => name, name => (IReadOnlyList<SceneObject>)world.Scenes.Read(name));

        // Loaded after the scenes, because their objects tell which templates are only bases.
        world.Content.Work.Add(ContentStep.Objects, () => Templates = [.. world.Templates.LoadAll(skipsBases)]);
        Assets<Asset>();
    }

    /// <summary>Knows the order of scenes, the layers, and whatever else a rule asks for.</summary>
    public World World { get; }

    /// <summary>The root objects of each scene.</summary>
    public IReadOnlyDictionary<string, IReadOnlyList<SceneObject>> Scenes { get; }

    public IReadOnlyList<SceneObject> Templates { get; private set; } = [];

    /// <summary>All data assets of a class, base class or interface.</summary>
    public IReadOnlyList<T> Assets<T>() where T : class => World.Assets.All<T>();

    /// <summary>All components of a class, base class or interface in a scene.</summary>
    public IReadOnlyList<T> In<T>(string scene) where T : class => Below<T>(Scenes[scene]);

    /// <summary>All components of a class, base class or interface in any scene or template. Report one with its field, and copies of a template count once.</summary>
    public IReadOnlyList<T> Everywhere<T>() where T : class => Below<T>(Scenes.Values.SelectMany(roots => roots).Concat(Templates));

    private static List<T> Below<T>(IEnumerable<SceneObject> roots) where T : class
    {
        var found = new List<T>();

        foreach (var root in roots)
            root.GetAllInChildren(found, includeInactive: true);

        return found;
    }
}
