using System.Numerics;
using Engine;
using Game;
using Game.Entity;
using Game.UI;
using SaveLoadSystem;
using Tests.Core;

namespace Tests.Base;

/// <summary>Plays one of the first level's build sites, in a yard that has nothing else: he is put on its marks, and taps its panels with a finger.</summary>
public sealed class Builder : IDisposable
{
    /// <summary>The task that opens the last site. Gems are in the game by then.</summary>
    private const int AllSitesOpen = 38;

    private static readonly Vector3 Elsewhere = new(0, 0, -5);

    public Builder(int site)
    {
        ID = site;
        Start(new DataFolder(), now: null);
    }

    /// <summary>Lends a hand in a game that is running already.</summary>
    public Builder(int site, GameRun run) => (ID, Run) = (site, run);

    public int ID { get; set; }

    public GameRun Run { get; private set; } = null!;

    public UpgradePointController Site => All<UpgradePointController>().Single(site => site.Data.ID == ID);

    public TurretSaveUnit? Record => TurretSaveHandler.TryGetData(ID, out var record) ? record : null;

    public TurretProgressType? Phase => Record?.ProgressType;

    public ITurret? Turret => Site.Object.GetInChildren<ITurret>();

    public PreviewObjectController? Preview => Site.Object.GetInChildren<PreviewObjectController>();

    public bool IsChoosing => Run.Find<UpgradeUIConroller>().IsRunning;

    public CharacterController Character => Run.Get<CharacterController>();

    public Vector3 Mark => Site.CameraObservePoint.Position;

    public int Owns(string resource) => Run.Wallet(resource);

    public void Give(string resource, int count) => Run.Give(resource, count);

    public void Give(IEnumerable<ResourceCapacity> price) => Run.Give(price);

    /// <summary>All that are switched on.</summary>
    public List<T> All<T>() where T : Component
    {
        var found = new List<T>();
        Run.World.Objects.FindAll(found);
        return found;
    }

    public bool Sees<T>() where T : Component => All<T>().Count > 0;

    /// <summary>The words and figures that are shown on a component's object and below.</summary>
    public static string TextOf(Component part)
    {
        var labels = new List<Label>();
        part.Object.GetAllInChildren(labels);
        return string.Join(' ', labels.Select(label => label.Text));
    }

    public static Vector2 PlaceOf(Component part) => UserInterface.PlaceOf((UiRect)part.Transform, new Vector2(0.5f))!.Value;

    public string TextOf<T>() where T : Component => TextOf(All<T>().Single());

    public void StandAt(Vector3 place)
    {
        // Waking up at a checkpoint takes the camera along.
        var checkpoint = GeneralSaveHandler.GetCheckPoint();
        GeneralSaveHandler.SaveCheckPoint(place);
        Character.SetCheckointPosition();
        GeneralSaveHandler.SaveCheckPoint(checkpoint);
        Run.Run(seconds: 0.1f);
    }

    public void StepOn() => StandAt(Mark);

    public void StepOff() => StandAt(Elsewhere);

    public void Tap<T>() where T : Component => Tap(All<T>().Single());

    /// <summary>Taps a part as soon as it is on the screen and nothing covers it.</summary>
    public void Tap(Component part)
    {
        Run.Until(() => Run.World.Screen.SafeArea.Contains(PlaceOf(part)) && Run.World.Ui.ElementAt(PlaceOf(part)) is { } hit && part.Transform.Holds(hit));
        Run.Click(part);
    }

    /// <summary>Pays the site's price, and waits until the cards can be tapped.</summary>
    public void Pay()
    {
        Give(Site.Data.Resources);
        StepOn();
        Run.Until(() => IsChoosing);
        Run.Run(seconds: 0.5f);
    }

    public void Select(int kind) => Tap(All<TurretBuyButtonController>()[kind]);

    /// <summary>Orders a turret, and waits until the camera is back and the timer's panel in its place.</summary>
    public void Choose(int kind = 0)
    {
        Select(kind);
        Tap<BaseApplyButton>();
        Run.Until(() => !IsChoosing);
        Run.Run(seconds: 1);
    }

    /// <summary>Lets the timer run out while the window is minimised.</summary>
    public void Wait() => Minimise(TimeSpan.FromHours(1));

    public void Minimise(TimeSpan time)
    {
        Run.World.NotifyPause(true);
        Run.Wall.Pass(time);
        Run.World.NotifyPause(false);
        Run.Step();
    }

    /// <summary>Claims the turret, and waits until it stands.</summary>
    public void Claim()
    {
        Tap<ClaimButton>();
        Run.Until(() => Turret is not null);
        Run.Step();
    }

    public void Build()
    {
        Pay();
        Choose();
        Wait();
        Claim();
    }

    /// <summary>Waits for the upgrade pad and presses its button. The character has to stand where the pad comes up.</summary>
    public void OrderUpgrade()
    {
        Run.Until(Sees<TurretUpgradeButton>);
        Run.Run(seconds: 0.3f);
        Tap<TurretUpgradeButton>();
        Run.Until(() => Phase == TurretProgressType.Upgrade);
        Run.Step();
    }

    /// <summary>Quits and starts again.</summary>
    public void Restart(TimeSpan away = default)
    {
        var now = Run.Wall.GetUtcNow() + away;
        Dispose();
        Start(Run.Files, now);
    }

    /// <summary>Starts again from the files as they are now, as if the program had been killed.</summary>
    public void Kill()
    {
        var (files, now) = (Run.CopyFiles(), Run.Wall.GetUtcNow());
        Dispose();
        Start(files, now);
    }

    public void Dispose()
    {
        Run.Dispose();

        if (Run.Errors.FirstOrDefault() is { } error)
            TestContext.Current.AddWarning(error);
    }

    private void Start(DataFolder files, DateTimeOffset? now)
    {
        Run = GameRun.InFirstLevel(files, task: AllSitesOpen, scene: "build_yard", now: now);

        // Until the scene's cover lets touches through.
        Run.Run(seconds: 1);
    }
}
