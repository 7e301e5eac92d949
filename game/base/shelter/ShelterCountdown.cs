using Game.Events;
using static Game.Shelter.ShelterEvents.ShelterUpgrade.UI;

namespace Game.Shelter;

/// <summary>One build from its start to its end: saves the seconds left, takes skips off, and updates the canvas.</summary>
internal sealed class ShelterCountdown
{
    private readonly TimerBuildingUI.OnUpdateTimer _update;
    private readonly Action _onComplete;
    private int _savedSeconds;

    /// <param name="onComplete">Called once the finished build is saved.</param>
    public ShelterCountdown(World world, TimeSpan buildTime, int secondsLeft, Action onComplete)
    {
        Timer = new Timer(world, buildTime) { FollowsWallClock = true };
        (_update, _onComplete, _savedSeconds) = (new(Timer), onComplete, secondsLeft);
        Timer.OnUpdate += OnUpdate;
        Timer.OnSkip += OnSkip;
        Timer.OnComplete += Complete;
        Timer.PlayTimer(secondsLeft);
    }

    public Timer Timer { get; }

    /// <summary>Saves one second at least, because a saved zero means that no build runs.</summary>
    public void Save()
    {
        _savedSeconds = Timer.TimeLeft;
        ShelterSaveHandler.SaveTime(TimeSpan.FromSeconds(Math.Max(1, _savedSeconds)));
    }

    public void Skip() => SkipRule.Press(Timer, VantrelConfig.REW_SHELTER_BUILD, free: Timer.ImmediatelyComplete, Shorten);

    private void Shorten() => Timer.SkipTimer((int)Vantrel.remoteConfig.TimeSkip.TotalSeconds);

    private void OnUpdate(TimeSpan left)
    {
        if (Timer.TimeLeft < _savedSeconds)
            Save();

        EventHolder<TimerBuildingUI.OnUpdateTimer>.CallEvent(_update);
    }

    private void OnSkip()
    {
        Save();
        EventHolder<TimerBuildingUI.OnInitializeTimer>.CallEvent(new(Timer));
    }

    private void Complete()
    {
        // In this order: a game that is killed between the two writes still finds its house finished.
        ShelterSaveHandler.CompleteBuilding();
        ShelterSaveHandler.SaveTime(TimeSpan.Zero);
        _onComplete();
    }
}
