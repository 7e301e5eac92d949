namespace Dev.Journeys;

/// <summary>One start of the game, without sound or disk, whose time passes only in <see cref="Step"/>.</summary>
public sealed class Session : IDisposable
{
    /// <summary>Seconds of one frame: a slow computer's, which halves the work.</summary>
    public const float Frame = 1f / 30;

    /// <summary>Seconds for which the result of a search through the scene is used again.</summary>
    private const float SearchLife = 2;

    private readonly ManualWall _wall;
    private readonly Dictionary<Type, (object Found, Scene Scene, double At)> _searches = [];

    public Session(JourneyOptions options, DataFolder files, ManualWall wall, int seed)
    {
        _wall = wall;
        World = new World(new WorldOptions
        {
            Seed = seed,
            Data = files,
            Wall = wall,
            Assemblies = [typeof(GameStatics).Assembly],
            Device = new Device { Language = options.Language },
        });
        World.Screen.Resize(options.Size.Width, options.Size.Height);
        World.Pointer.Source = Finger;
        World.Log.Written += OnLogged;
        World.Scenes.Unloaded += _ => _searches.Clear();
        World.Scenes.Start(options.Scene);
        StepWorld = World.Step;
    }

    /// <summary>After every frame, with its seconds.</summary>
    public event Action<float>? Stepped;

    public World World { get; }

    /// <summary>Advances the world by so many seconds. A benchmark puts its stopwatch round this.</summary>
    public Action<float> StepWorld { get; set; }

    public PointerScript Finger { get; } = new();

    public List<string> Errors { get; } = [];

    /// <summary>Real seconds since this start.</summary>
    public double Seconds { get; private set; }

    public string Scene => World.Objects.Current.Name;

    public SaveData Saved => World.Services.Get<ISaveLoadSystem>().Data;

    public void Step(float seconds = Frame)
    {
        _wall.Pass(TimeSpan.FromSeconds(seconds));
        Seconds += seconds;
        StepWorld(seconds);
        Stepped?.Invoke(seconds);
    }

    public void Run(float seconds)
    {
        for (var passed = 0f; passed < seconds; passed += Frame)
            Step();
    }

    /// <summary>The components of a class that are switched on. New objects can take two seconds to be noticed.</summary>
    public IEnumerable<T> All<T>() where T : Component
    {
        if (!_searches.TryGetValue(typeof(T), out var search) || search.Scene != World.Objects.Current || Seconds - search.At > SearchLife)
        {
            var found = new List<T>();
            World.Objects.FindAll(found, includeInactive: true);
            _searches[typeof(T)] = search = (found, World.Objects.Current, Seconds);
        }

        return ((List<T>)search.Found).Where(component => component.IsRunning);
    }

    public T? Find<T>() where T : Component => All<T>().FirstOrDefault();

    public void Dispose()
    {
        World.Dispose();
        GameStatics.Reset();
    }

    private void OnLogged(LogLevel level, string text, string stackTrace)
    {
        if (level == LogLevel.Error)
            Errors.Add($"{text}\n{stackTrace}".TrimEnd());
    }
}
