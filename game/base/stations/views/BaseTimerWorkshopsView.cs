/*
 * Keeps the Timer behind a station's work and links it to the model both ways: model events start,
 * restore, skip or query it, and its ticks and end go back to the model. New work is announced
 * through OnTimerInit; restored or skipped work goes through TellTimeLeft, which raises
 * OnTimerRestoredInit with the seconds left. The closed types at the end differ only in TKind,
 * which picks the StationEvents type and so the listeners that hear of the timer.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Owns a station's timer, a new one for each piece of work, and hands it to the progress panel.</summary>
public abstract class BaseTimerWorkshopsView<TKind> : StationView
{
    private Timer? _timer;

    public override void OnSubscribeEvents()
    {
        Model.OnTimerStart += OnTimerStart;
        Model.OnTimerRestored += OnTimerRestored;
        Model.OnTimerSkip += OnTimerSkip;
        Model.OnTimerRequest += OnTimerRequest;
        Model.OnLeftedTimeRequest += OnLeftedTimeRequest;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnTimerStart -= OnTimerStart;
        Model.OnTimerRestored -= OnTimerRestored;
        Model.OnTimerSkip -= OnTimerSkip;
        Model.OnTimerRequest -= OnTimerRequest;
        Model.OnLeftedTimeRequest -= OnLeftedTimeRequest;
        _timer?.KillTimer();
    }

    private void OnTimerStart(TimeSpan duration)
    {
        // The cast drops fractions: for 90.5 s the timer plays 90 whole seconds, while the event
        // still carries 90.5.
        var timer = Play(duration, (int)duration.TotalSeconds);
        EventHolder<StationEvents<TKind>.OnTimerInit>.CallEvent(new(timer, (float)duration.TotalSeconds));
    }

    private void OnTimerRestored(TimeSpan duration, int leftDuration) => TellTimeLeft(Play(duration, leftDuration));

    private void OnTimerSkip() => _timer?.SkipTimer((int)Vantrel.remoteConfig.TimeSkip.TotalSeconds);

    private Timer? OnTimerRequest() => _timer;

    private int OnLeftedTimeRequest() => _timer?.TimeLeft ?? 0;

    private Timer Play(TimeSpan duration, int secondsLeft)
    {
        var timer = _timer = new Timer(World, duration) { FollowsWallClock = true };
        timer.OnUpdate += Model.CallTimerUpdateEvent;
        timer.OnComplete += Model.CallTimerCompleteEvent;
        // Captures the local variable, not the field, so a skip reports the timer that was skipped
        // even if the field holds a newer one.
        timer.OnSkip += () => TellTimeLeft(timer);
        // Played only after the handlers are attached, so that nothing it raises on starting is
        // missed.
        timer.PlayTimer(secondsLeft);
        return timer;
    }

    private void TellTimeLeft(Timer timer)
    {
        Model.CallTimerUpdateEvent(TimeSpan.FromSeconds(timer.TimeLeft));
        EventHolder<StationEvents<TKind>.OnTimerRestoredInit>.CallEvent(new(timer, (float)timer.TimeTarget.TotalSeconds, timer.TimeLeft));
    }
}

public sealed class TimerToolWorkshopView : BaseTimerWorkshopsView<ToolUpgrades>;

public sealed class TimerWeaponWorkshopView : BaseTimerWorkshopsView<WeaponUpgrades>;

public sealed class TimerCraftView : BaseTimerWorkshopsView<CraftData>;
