/*
 * Turns steps on and off the tile into events that show and hide the start button, and hides the
 * button as well when the model takes the tile away.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Shows the start button while the character stands on the tile.</summary>
public sealed class TriggerWavesTileView : WavesTileView
{
    [Authored, FillsItself] private readonly WavesTileTrigger _wavesTileTrigger = null!;

    /// <summary>The button floats here.</summary>
    [Authored] private readonly Transform _pointUI = null!;

    public override void OnSubscribeEvents()
    {
        _wavesTileTrigger.OnEnter += OnEnter;
        _wavesTileTrigger.OnExit += OnExit;
        // The character may still stand on the tile when it goes, so the button can't wait for him
        // to step off.
        Model.OnDeactivate += OnExit;
    }

    public override void OnUnsubscribeEvents()
    {
        _wavesTileTrigger.OnEnter -= OnEnter;
        _wavesTileTrigger.OnExit -= OnExit;
        Model.OnDeactivate -= OnExit;
    }

    private void OnEnter() => EventHolder<UIEvents.OnStartButtonActivate>.CallEvent(new(_pointUI));

    private void OnExit() => EventHolder<UIEvents.OnStartButtonDeactivate>.CallEvent(new());
}

public sealed class WavesTileTrigger : BaseInteractionTrigger;
