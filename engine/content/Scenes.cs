namespace Engine;

/// <summary>
/// Loads and changes scenes. A change is a request: the caller runs on in the old scene, and the new one comes after
/// the frame. The project's scene is always loaded first, and stays.
/// </summary>
public sealed class Scenes : IDisposable
{
    // Pieces of work on a scene that is loaded in the background, in each frame.
    private const int WorkPerFrame = 100;

    private readonly World _world;
    private readonly SceneList _list;
    private readonly List<SceneLoad> _loads = [];
    private readonly Queue<string> _unloads = [];
    private readonly Dictionary<string, IReadOnlyList<SceneObject>> _kept = [];
    private string? _detour;

    internal Scenes(World world)
    {
        _world = world;
        _list = new SceneList(world.Options);
    }

    /// <summary>A scene has come to life. Its start hooks are still to come.</summary>
    public event Action<Scene>? Loaded;

    /// <summary>A scene is gone, with all its objects and its services.</summary>
    public event Action<Scene>? Unloaded;

    /// <summary>All scenes of the game in a lasting order; the first one starts it.</summary>
    public IReadOnlyList<string> BuildList => _list.InOrder;

    /// <summary>
    /// Starts the game. A developer may name a scene to start in: it takes the place of the one that the first scene
    /// would load, so that everything is set up as usual.
    /// </summary>
    /// <exception cref="ContentException">There is no such scene.</exception>
    public void Start(string? firstStop = null)
    {
        if (BuildList.Count == 0)
        {
            Load(firstStop ?? throw new ContentException(
                $"There is no scene to start with. {Path.GetFullPath(_world.Content.Folder)} should hold all content, and scenes.json there the list of scenes."));
            return;
        }

        if (firstStop is not null)
            _list.FileOf(firstStop);

        Load(BuildList[0]);
        _detour = firstStop;
    }

    /// <summary>Replaces all loaded scenes after this frame, or adds to them.</summary>
    /// <exception cref="ContentException">There is no such scene.</exception>
    public void Load(string name, bool isAdditive = false) => Request(name, isAdditive, mayFinish: true);

    /// <summary>Loads a scene bit by bit while the game goes on.</summary>
    /// <exception cref="ContentException">There is no such scene.</exception>
    public SceneLoad LoadSlowly(string name, bool isAdditive = false, bool mayFinish = true)
    {
        var load = Request(name, isAdditive, mayFinish);
        load.Roots = Read(load.Name);
        return load;
    }

    /// <summary>Unloads a scene after this frame.</summary>
    public void Unload(string name) => _unloads.Enqueue(name);

    public void Dispose()
    {
        CloseAll();
        _world.Objects.Close(_world.Objects.Lasting);
        _world.Services.Dispose();
    }

    /// <summary>Runs after each frame. What hooks of these scenes ask for meanwhile waits for the next one.</summary>
    internal void Change()
    {
        for (var left = _unloads.Count; left > 0; left--)
        {
            var name = _unloads.Dequeue();

            if (_world.Objects.Scenes.FirstOrDefault(scene => scene.Name == name) is { } scene && scene != _world.Objects.Lasting)
                Close(scene);
        }

        for (var (left, i) = (_loads.Count, 0); left > 0; left--)
        {
            var load = _loads[i];

            if (load.Roots is not null && !load.IsReady)
                Advance(load);

            if (load.MayFinish && (load.Roots is null || load.IsReady))
            {
                _loads.RemoveAt(i);
                Finish(load);
            }
            else
            {
                i++;
            }
        }
    }

    private SceneLoad Request(string name, bool isAdditive, bool mayFinish)
    {
        if (_detour is not null && !isAdditive)
            (name, _detour) = (_detour, null);

        _list.FileOf(name);
        var load = new SceneLoad(name, isAdditive, mayFinish);
        _loads.Add(load);
        return load;
    }

    private void Advance(SceneLoad load)
    {
        var work = _world.Content.Work;
        load.IsReady = !work.Advance(WorkPerFrame);
        load.Progress = load.IsReady ? 0.9f : load.Progress + ((0.9f - load.Progress) * WorkPerFrame / (WorkPerFrame + work.Left));

        if (load.IsReady && _world.Content.Problems.Take() is { } report)
        {
            _loads.Remove(load);
            throw report;
        }
    }

    private void Finish(SceneLoad load)
    {
        OpenProject();
        var roots = load.Roots ?? _world.Content.Work.Load(() => Read(load.Name));

        if (!load.IsAdditive)
            CloseAll();

        load.Scene = new Scene(load.Name, new Container(_world, _world.Services));
        _world.Objects.Add(load.Scene, isCurrent: !load.IsAdditive);
        Open(load.Scene, roots);
        load.Progress = 1;
        load.IsDone = true;
        Tell(Loaded, load.Scene);
    }

    private void OpenProject()
    {
        if (_world.Services.IsStarted)
            return;

        var roots = _list.Project is { } project ? _world.Content.Work.Load(() => Read(project)) : [];
        Open(_world.Objects.Lasting, roots);
    }

    /// <summary>Injects everything, then runs all creation hooks, then all enable hooks.</summary>
    private void Open(Scene scene, List<SceneObject> roots)
    {
        scene.Services.Open(roots);

        // An installer may have destroyed its own object.
        roots.RemoveAll(root => root.IsDestroyed);
        _world.Objects.Open(scene, roots);
    }

    /// <summary>Every scene there is, listed or not.</summary>
    internal IEnumerable<string> AllNames => _list.Files.Select(file => Path.GetFileNameWithoutExtension(file));

    /// <summary>Keeps the sleeping roots of scenes, so that their first load need not read them again.</summary>
    internal void Keep(IReadOnlyDictionary<string, IReadOnlyList<SceneObject>> scenes)
    {
        foreach (var (name, roots) in scenes)
            _kept[name] = roots;
    }

    /// <summary>The sleeping roots of a scene. The list fills as the content's work proceeds.</summary>
    internal List<SceneObject> Read(string name)
    {
        if (_kept.Remove(name, out var kept))
            return [.. kept];

        var roots = new List<SceneObject>();
        var names = new NameIndex();

        var file = _world.Content.Read(_list.FileOf(name));

        if (file is { IsList: false })
        {
            _world.Content.Problems.AddCause($"{file}: a scene is a list of objects, not {file.Describe()}.");
            return roots;
        }

        foreach (var node in file?.Items ?? [])
            _world.Content.Work.Add(ContentStep.Objects, () => roots.AddRange(_world.Content.Objects.ReadEntry(node, null, null, names)));

        return roots;
    }

    private void CloseAll()
    {
        for (var i = _world.Objects.Scenes.Count - 1; i >= 0; i--)
        {
            if (_world.Objects.Scenes[i] is var scene && scene != _world.Objects.Lasting)
                Close(scene);
        }
    }

    private void Close(Scene scene)
    {
        _world.Objects.Close(scene);
        scene.Services.Dispose();
        _world.Pools.ForgetDestroyed();
        _world.Physics.ForgetDestroyed();
        Tell(Unloaded, scene);
    }

    private void Tell(Action<Scene>? listeners, Scene scene)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            _world.Log.Guard(scene, listener);
    }
}
