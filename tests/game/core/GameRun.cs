using Engine;
using Game;
using Game.Core;
using Game.Data;
using Game.Entity;
using Game.Events;
using SaveLoadSystem;

namespace Tests.Core;

/// <summary>The whole game with its real content, from the first scene on, and a finger to play it with.</summary>
public sealed class GameRun : IDisposable
{
    private readonly TestWorld _run;

    /// <param name="files">Saved games of a run before.</param>
    /// <param name="firstStop">The scene in which a developer wants to begin.</param>
    /// <param name="seed">Of everything that happens by chance.</param>
    /// <param name="options">What else the world is built on.</param>
    public GameRun(DataFolder? files = null, string? firstStop = null, int seed = 1, WorldOptions? options = null)
    {
        _run = new TestWorld((options ?? DevWorld.Options) with { Seed = seed, Data = files ?? new DataFolder() });
        World.Scenes.Loaded += ListenToEvents;
        World.Pointer.Source = Finger;
        World.Scenes.Start(firstStop);
    }

    public World World => _run.World;

    public ManualWall Wall => _run.Wall;

    public PointerScript Finger { get; } = new();

    public DataFolder Files => World.Data;

    public string Scene => World.Objects.Current.Name;

    public SaveData Saved => Get<ISaveLoadSystem>().Data;

    /// <summary>The analytics events of this run, as the host application has got them.</summary>
    public List<(string Name, VantrelSendEventJson Record, string Fps)> Sent { get; } = [];

    public IEnumerable<string> Events => Sent.Select(sent => $"{sent.Name}, level {sent.Record.level}, stage {sent.Record.stage}: {sent.Record.context}");

    public IEnumerable<string> Logged => _run.Logged.Select(entry => entry.Text);

    public IEnumerable<string> Errors => _run.Logged.Where(entry => entry.Level == LogLevel.Error).Select(entry => entry.Text);

    /// <summary>A game that is past all intros.</summary>
    /// <param name="task">The earliest task to start at. The places of all tasks up to it are open: at 2, the crates and the pistol.</param>
    /// <param name="now">What the wall clock shows, for a game that goes on after another one.</param>
    /// <param name="levelUps">Off, experience gathers but never stops the game for the choice of a perk.</param>
    /// <param name="hasTutorial">Without it, no step of the tutorial runs, and a restart keeps the game.</param>
    /// <param name="interruptions">Off, no interstitial and no rating popup stops the game.</param>
    public static GameRun InFirstLevel(
        DataFolder? files = null, int seed = 1, int task = 2, DateTimeOffset? now = null, bool levelUps = false, bool hasTutorial = false, string scene = "FirstLevel",
        bool interruptions = false)
    {
        var run = new GameRun(files, scene, seed);
        run.Wall.Pass((now - run.Wall.Start) ?? TimeSpan.Zero);
        run.World.Scenes.Loaded += _ => run.World.Objects.Find<Game.UI.LevelUpCanvas>()?.Enabled = levelUps;
        run.Until(() => run.World.Objects.Find<BootSceneLoader>() is not null);
        run.Find<LocalAdNetwork>().HasInterstitials = interruptions;

        if (!interruptions)
            run.World.Preferences.SetInt(RatePopupController.RatePopupShownKey, 1);

        run.Saved.Task.TaskIndex = Math.Max(run.Saved.Task.TaskIndex, task);

        // Past her task Soha has been rescued. Otherwise she would begin to talk.
        if (task > 34 && !run.World.Preferences.Has(People.Camp.SaveKey))
            new Game.NPCs.NPCSaveHandler(run.World).SaveAsRescued(3);

        if (!hasTutorial)
            run.Saved.Tutorial.SetAsComplited();

        run.Until(() => run.Scene == scene);
        run.Get<TutorialHandler>().Enabled = hasTutorial;
        run.Step();
        run.Until(() => run.Get<UISMController>().IsInGame);
        return run;
    }

    /// <summary>The survivor and his HUD on an empty floor: quicker to start than the level, and nothing gets in the way.</summary>
    public static GameRun InBareYard() => InFirstLevel(scene: "bare_yard");

    /// <summary>Offered by the present scene or by the project.</summary>
    public T Get<T>() where T : class => World.Objects.Current.Services.Get<T>();

    public T Find<T>() where T : class => World.Objects.Find<T>(includeInactive: true)!;

    public ResourceData Resource(string name) => World.Assets.Get<ResourceData>(name);

    /// <summary>How much of a resource the wallet holds.</summary>
    public int Wallet(string resource) => ResourcesSaveHandler.GetResourceCount(Resource(resource));

    public void Give(string resource, int count) => ResourcesSaveHandler.AddResource(Resource(resource), count);

    public void Give(IEnumerable<ResourceCapacity> price)
    {
        foreach (var amount in price)
            ResourcesSaveHandler.AddResource(amount.Data, amount.Capacity);
    }

    /// <summary>An enemy from the scene's pools at the beginning of its life, which nobody has sent anywhere.</summary>
    public ZombieController CallEnemy(string enemy)
    {
        var data = World.Assets.Get<EnemyData>(enemy);
        ZombieController? called = null;
        Raise(new PoolEvents.Enemy.OnEnemyRequest(data.Type, answer => called = (ZombieController)answer!));
        called!.SetData(data);
        called.Activate();
        return called;
    }

    /// <summary>What is on the disk if the program is killed now.</summary>
    public DataFolder CopyFiles()
    {
        var copy = new DataFolder();
        Files.CopyTo(copy);
        return copy;
    }

    public void Run(float seconds) => _run.Run(seconds);

    public void Step() => _run.Step();

    /// <summary>Presses the middle of an element and lets go, whatever lies over it.</summary>
    public void Click(Component element) => Click(element.Object);

    /// <inheritdoc cref="Click(Component)"/>
    public void Click(SceneObject element)
    {
        Finger.Press(UserInterface.PlaceOf((UiRect)element.Transform, new(0.5f))!.Value);
        Step();
        Finger.Release();
        Step();
    }

    public void Until(Func<bool> condition) => Until(condition, TestWorld.Frame, atMost: 30);

    /// <summary>Passes minutes in coarse steps.</summary>
    public void UntilLater(Func<bool> condition) => Until(condition, Clock.LongestFrame, atMost: 1000);

    public static void Raise<T>(T payload) where T : class => EventHolder<T>.CallEvent(payload);

    /// <summary>All payloads of a kind from now on.</summary>
    public static List<T> Hear<T>() where T : class
    {
        var heard = new List<T>();
        EventHolder<T>.AddListener(heard.Add);
        return heard;
    }

    private void ListenToEvents(Scene first)
    {
        World.Scenes.Loaded -= ListenToEvents;
        Find<LocalHost>().EventSent += (name, record, fps) => Sent.Add((name, Json.Members.Read<VantrelSendEventJson>(record)!, fps));
    }

    private void Until(Func<bool> condition, float frame, float atMost)
    {
        for (var passed = 0f; !condition(); passed += frame)
        {
            Assert.True(passed < atMost, $"Nothing has come of it after {atMost} seconds. Errors: {string.Join("; ", Errors)}");
            _run.Step(frame);
        }
    }

    public void Dispose()
    {
        _run.Dispose();

        // A warning fails the test like an assertion, without hiding an exception that is on its way out.
        if (Leaks.BusListeners() is [_, ..] left)
            TestContext.Current.AddWarning($"Listeners have outlived their world:\n{string.Join('\n', left)}");

        GameStatics.Reset();
    }
}
