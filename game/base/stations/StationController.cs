using Game.Events;

namespace Game.Entity;

/// <summary>Takes up a station's saved work after loading, and answers its skip button.</summary>
public abstract class StationController<T, TKind> : GeneralViewsController<T, Initiable<T>, StationModel> where T : StationModel, new()
{
    /// <summary>Added while the station is enabled.</summary>
    protected Listeners Listeners { get; } = new();

    /// <summary>The name under which the advert for a skip is reported.</summary>
    protected abstract string SkipPlacement { get; }

    /// <summary>The end of a countdown may be skipped without an advert.</summary>
    protected abstract bool HasFreeSkip { get; }

    protected override void OnControllerAwake() => Listeners.On<StationEvents<TKind>.OnTimerSkip>(_ => TimerSkip());

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        Listeners.Add();
    }

    protected override void OnControllerStart() => Run(DelayedSaveInitializing());

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        Listeners.Remove();
    }

    /// <summary>Raises the restore event of the saved phase. All views and panels are ready by now.</summary>
    protected abstract void Restore();

    private IEnumerator<Wait> DelayedSaveInitializing()
    {
        yield return Wait.EndOfFrame;
        Restore();
    }

    private void TimerSkip()
    {
        if (model.CallTimerRequest() is { } timer)
            SkipRule.Press(timer, SkipPlacement, free: HasFreeSkip ? model.CallTimerSkipEvent : null, shorten: model.CallTimerSkipEvent);
    }
}
