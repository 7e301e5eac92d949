/*
 * Ties one countdown of a StationModel to saving, completion and the skip panel. Start and Restore
 * subscribe before they have the model run its timer, so no update is missed. Stop drops the
 * subscriptions and has to come before the next Start or Restore, or each event would be handled
 * twice.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>
/// A station's work from its start to its end, for the states that wait for it: saves the seconds left, and keeps the
/// progress panel informed.
/// </summary>
internal sealed class StationCountdown<TKind>
{
    /// <summary>
    /// Reused for each update with only Time changed, so a listener that keeps it sees later
    /// values.
    /// </summary>
    private readonly StationEvents<TKind>.OnTimerUpgrade _update = new(TimeSpan.Zero);
    private readonly StationModel _model;
    private readonly Action<int> _saveSecondsLeft;
    private readonly Action _complete;
    private int _savedSeconds;

    /// <param name="saveSecondsLeft">Called at most once for each second.</param>
    /// <param name="complete">Called when the time is up.</param>
    public StationCountdown(StationModel model, Action<int> saveSecondsLeft, Action complete) =>
        (_model, _saveSecondsLeft, _complete) = (model, saveSecondsLeft, complete);

    public void Start(TimeSpan duration)
    {
        Subscribe((int)duration.TotalSeconds);
        _model.CallTimerStartEvent(duration);
    }

    public void Restore(TimeSpan duration, int secondsLeft)
    {
        Subscribe(secondsLeft);
        _model.CallTimerRestoredEvent(duration, secondsLeft);

        // A character already in the zone raises no new enter event, so the skip is offered here.
        if (_model.IsCharacterInTrigger)
            OnTriggerEnter();
    }

    public void Stop()
    {
        _model.OnTimerUpdate -= OnTimerUpdate;
        _model.OnTimerComplete -= OnTimerComplete;
        _model.OnTriggerEnter -= OnTriggerEnter;
        _model.OnTriggerExit -= OnTriggerExit;
    }

    private void Subscribe(int savedSeconds)
    {
        _savedSeconds = savedSeconds;
        _model.OnTimerUpdate += OnTimerUpdate;
        _model.OnTimerComplete += OnTimerComplete;
        _model.OnTriggerEnter += OnTriggerEnter;
        _model.OnTriggerExit += OnTriggerExit;
        _model.CallStartWorkEvent();
    }

    private void OnTimerUpdate(TimeSpan left)
    {
        // Updates come every frame, so only a drop is saved: after 10, the first 9 is written and
        // further frames at 9 are not.
        if (left.TotalSeconds < _savedSeconds)
            _saveSecondsLeft(_savedSeconds = (int)left.TotalSeconds);

        _update.Time = left;
        EventHolder<StationEvents<TKind>.OnTimerUpgrade>.CallEvent(_update);
    }

    private void OnTimerComplete()
    {
        _complete();
        _model.CallCompleteWorkEvent();
    }

    private static void OnTriggerEnter() => EventHolder<StationEvents<TKind>.OnSkipActivate>.CallEvent(new());

    private static void OnTriggerExit() => EventHolder<StationEvents<TKind>.OnSkipDeactivate>.CallEvent(new());
}
