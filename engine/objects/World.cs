namespace Engine;

/// <summary>
/// One running world and its services. It needs no window: a test makes one, steps it frame by frame and
/// looks at what happened; the game's window does the same sixty times a second and draws.
/// </summary>
public sealed class World : IDisposable
{
    public World(WorldOptions? options = null)
    {
        Options = options ?? new WorldOptions();
        Time = new Clock(Options.Wall);
        Random = new RandomSource(Options.Seed);
        Preferences = new Preferences(Data, Log);
        Layers = Layers.Load(Options.ContentFolder);
        MainThread = new MainThread(Log);
        Web = new Web(this);
        Host = new HostMessages(this);
        Routines = new Routines(this);
        Tweens = new Tweens(this);
        Lifecycle = new Lifecycle(this);
        Services = new Container(this);
        Objects = new SceneTree(this);
        Pools = new Pools(this);
        Content = new Content(this);
        Assets = new Assets(this);
        Templates = new Templates(this);
        Scenes = new Scenes(this);
        Physics = new Physics(this);
        Navigation = new Navigation(this);
        Screen = new Screen(Options.ScreenWidth, Options.ScreenHeight);
        Drawing = new Drawing(this);
        Animation = new Animation(this);
        Cameras = new Cameras(this);
        Particles = new Particles(this);
        Pointer = new Pointer();
        Keyboard = new Keyboard();
        Ui = new UserInterface(this);
        Sound = new Audio(this);
    }

    public WorldOptions Options { get; }

    public Log Log { get; } = new();

    public Clock Time { get; }

    public TimeProvider Wall => Options.Wall;

    public Device Device => Options.Device;

    public RandomSource Random { get; }

    public DataFolder Data => Options.Data;

    public Preferences Preferences { get; }

    public Layers Layers { get; }

    public SceneTree Objects { get; }

    public Pools Pools { get; }

    /// <summary>Offers the services that live for the whole run.</summary>
    public Container Services { get; }

    public Content Content { get; }

    public Assets Assets { get; }

    public Templates Templates { get; }

    public Scenes Scenes { get; }

    public MainThread MainThread { get; }

    public Web Web { get; }

    public HostMessages Host { get; }

    public Routines Routines { get; }

    public Tweens Tweens { get; }

    public Physics Physics { get; }

    public Navigation Navigation { get; }

    public Screen Screen { get; }

    public Drawing Drawing { get; }

    public Animation Animation { get; }

    public Cameras Cameras { get; }

    public Particles Particles { get; }

    public Pointer Pointer { get; }

    public Keyboard Keyboard { get; }

    public UserInterface Ui { get; }

    public Audio Sound { get; }

    internal Lifecycle Lifecycle { get; }

    /// <summary>Draws the finished frame; nothing in a world without a window.</summary>
    public Action<World>? Draw { get; set; }

    /// <summary>Runs one frame. The order is a promise that game code relies on.</summary>
    public void Step(float realSeconds)
    {
        using var mainThread = MainThread.Enter();
        Time.BeginFrame(realSeconds);

        Pointer.Sample();
        Keyboard.Sample();
        Ui.DeliverPointer();

        while (Time.TakePhysicsStep())
            StepPhysics();

        Physics.ShowPoses(Time.StepFraction);
        Lifecycle.RunFrames();
        MainThread.RunPosted();
        Routines.Resume(RoutinePhase.Frame);
        Navigation.Answer();
        Animation.Advance();
        Tweens.Advance(TweenPhase.Frame);
        Animation.Follow();
        Cameras.Advance();
        Lifecycle.RunAfterFrames();
        Tweens.Advance(TweenPhase.Late);
        Particles.Advance();
        Routines.Resume(RoutinePhase.EndOfFrame);
        Pools.Collect();
        Objects.DestroyDoomed();
        Navigation.ApplyUpdates();

        Animation.Finish();
        Ui.Layout();
        Sound.Advance(Time.RealDelta);
        Draw?.Invoke(this);

        Scenes.Change();
    }

    /// <summary>Tells all components that the window was minimised or restored. In between, the world is not stepped.</summary>
    public void NotifyPause(bool isPaused)
    {
        Lifecycle.Notify(Objects.Scenes, isPaused ? static component => component.OnPause() : static component => component.OnResume());
        Sound.Pause(isPaused);
        Preferences.Flush();

        if (isPaused)
            ForceFiles();
    }

    public void NotifyFocus(bool hasFocus) =>
        Lifecycle.Notify(Objects.Scenes, hasFocus ? static component => component.OnFocus(true) : static component => component.OnFocus(false));

    /// <summary>Tells all components that the program ends, unloads everything and frees the services.</summary>
    public void Dispose()
    {
        Lifecycle.Notify(Objects.Scenes, static component => component.OnQuit());
        Preferences.Flush();
        Scenes.Dispose();
        ForceFiles();
        Physics.Dispose();
        Sound.Dispose();
    }

    private void ForceFiles() => Log.Guard(Data, static data => data.Flush());

    private void StepPhysics()
    {
        Time.IsPhysicsStep = true;
        Physics.TakeBackPoses();
        Lifecycle.RunPhysicsSteps();
        Navigation.Steer(Clock.Step);
        Tweens.Advance(TweenPhase.PhysicsStep);
        Physics.Step(Clock.Step);
        Routines.Resume(RoutinePhase.PhysicsStep);
        Cameras.StepBlend(Clock.Step);
        Time.IsPhysicsStep = false;
    }
}
