namespace Engine;

/// <summary>
/// The objects that content prepares for copying, from <c>templates</c> below the content folder. Each is loaded once
/// and never wakes; <see cref="SceneTree.Copy{T}(T, Transform?)"/> makes living copies.
/// </summary>
public sealed class Templates
{
    /// <summary>Marks the names of templates among other references.</summary>
    internal const string Prefix = "templates/";

    private readonly World _world;
    private readonly ContentFiles _files;
    private readonly Dictionary<string, ContentNode> _read = [];
    private readonly Dictionary<string, SceneObject> _loaded = [];

    internal Templates(World world)
    {
        _world = world;
        _files = new ContentFiles(world.Options, "templates", ".json");
    }

    /// <summary>The sleeping object of a template.</summary>
    /// <exception cref="ContentException">There is none, or it has mistakes.</exception>
    public SceneObject Get(string name) => _world.Content.Work.Load(() =>
        Find(name, out var problem) ?? throw new ContentException(problem));

    /// <summary>The component of a template by class or interface.</summary>
    /// <exception cref="ContentException">There is none, or the template has mistakes.</exception>
    public T Get<T>(string name) where T : class => Get(name).Get<T>()
        ?? throw new ContentException($"Template {name} has no {typeof(T).Name}.");

    /// <summary>Forgets a template that is no longer used; the next request loads it again.</summary>
    public void Release(string name)
    {
        if (_files.Find(name, out _) is { } path)
            _loaded.Remove(path);
    }

    /// <summary>
    /// Copies a template in a later frame, and loads it first if necessary. The copy is alive when it is handed over;
    /// there is none if the template can't be loaded or the parent is gone.
    /// </summary>
    public void CopyLater(LateTemplate template, Transform parent, Action<SceneObject?> done) => _world.MainThread.Post(() =>
    {
        SceneObject? copy = null;

        if (parent.Object.IsAlive())
            _world.Log.Guard(template, template => copy = _world.Objects.Copy(Get(template.Name), parent));

        done(copy);
    });

    /// <param name="skipsBases">Leaves out those whose lines were read only for objects that are built on them.</param>
    internal IEnumerable<SceneObject> LoadAll(bool skipsBases) => _files.All
        .Where(path => !skipsBases || !_read.ContainsKey(path) || _loaded.ContainsKey(path))
        .Select(path => Find(path[..path.LastIndexOf('.')], out _))
        .OfType<SceneObject>();

    internal LateTemplate? Name(string reference, out string problem)
    {
        var name = reference.StartsWith(Prefix, StringComparison.Ordinal) ? reference[Prefix.Length..] : reference;
        return _files.Find(name, out problem) is null ? null : new LateTemplate { Name = name };
    }

    internal SceneObject? Find(string name, out string problem)
    {
        if (_files.Find(name, out problem) is not { } path)
            return null;

        if (!_loaded.TryGetValue(path, out var template) && Read(name, out problem) is { } node)
        {
            template = _world.Content.Objects.Read(node, Path.GetFileNameWithoutExtension(path), null, null, new NameIndex());
            _loaded.Add(path, template);
        }

        return template;
    }

    /// <summary>The lines of a template, for objects that are built on it. Reports a damaged file itself, without a problem.</summary>
    internal ContentNode? Read(string name, out string problem)
    {
        if (_files.Find(name, out problem) is not { } path)
            return null;

        if (!_read.TryGetValue(path, out var node) && (node = _world.Content.Read(path)) is not null)
            _read.Add(path, node);

        return node;
    }
}
