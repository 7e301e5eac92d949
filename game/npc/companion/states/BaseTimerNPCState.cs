using Game.UI;

namespace Game.NPCs;

/// <summary>A wait that is saved every second, goes on while the game is closed, and can be skipped by a player who stands near.</summary>
public abstract class BaseTimerNPCState<T>(T model, NPCSceneManager npcManager, TimerNPCCanvas timerCanvas) : CombatNPCState<T>(model)
    where T : NPCModel
{
    private Timer? _timer;

    protected NPCSceneManager npcManager { get; } = npcManager;

    protected TimerNPCCanvas timerCanvas { get; } = timerCanvas;

    protected NPCSaveHandler Saves => npcManager.SaveHandler;

    protected int ID => model.NPCData.ID;

    public override void Enter()
    {
        model.OnCharacterEnter += ActivateAdv;
        model.OnCharacterExit += timerCanvas.DeactivateAdvButtons;
        timerCanvas.OnAdvPress += OnAdvPress;
    }

    public override void Exit()
    {
        model.OnCharacterEnter -= ActivateAdv;
        model.OnCharacterExit -= timerCanvas.DeactivateAdvButtons;
        timerCanvas.OnAdvPress -= OnAdvPress;

        // It still runs only when the scene ends, and must not go on saving from there.
        _timer?.KillTimer();
        _timer = null;
    }

    protected abstract void OnAdvPress();

    protected abstract void SaveSecondsLeft(int seconds);

    protected abstract void OnTimerComplete();

    /// <summary>Starts the wait, or goes on with one of which so many seconds are left.</summary>
    /// <returns>The running timer; nothing if there is no time left.</returns>
    protected Timer? StartTimer(TimeSpan duration, int? secondsLeft)
    {
        var left = secondsLeft ?? (int)duration.TotalSeconds;

        if (left <= 0)
            return null;

        _timer = new Timer(npcManager.World, duration) { FollowsWallClock = true };
        _timer.OnSecondsUpdate += OnSecondsUpdate;
        _timer.OnSkip += () => OnSecondsUpdate(_timer.TimeLeft);
        _timer.OnComplete += OnComplete;
        _timer.PlayTimer(left);
        OnSecondsUpdate(left);
        return _timer;
    }

    protected void AdvPress(string placement)
    {
        if (_timer is { } timer)
            SkipRule.Press(timer, placement, free: timer.ImmediatelyComplete, Shorten);
    }

    // The wait may have ended by itself during the advert.
    private void Shorten() => _timer?.SkipTimer((int)Vantrel.remoteConfig.TimeSkip.TotalSeconds);

    private void ActivateAdv()
    {
        if (_timer is not null)
            timerCanvas.ActivateAdvButtons(_timer);
    }

    private void OnSecondsUpdate(int secondsLeft)
    {
        SaveSecondsLeft(secondsLeft);
        timerCanvas.AdvButton.Initialize(secondsLeft, isFreeProhibited: false);
    }

    private void OnComplete()
    {
        _timer = null;
        OnTimerComplete();
    }
}
