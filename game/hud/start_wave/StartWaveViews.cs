/*
 * Draws the start-wave button from StartWaveUIModel: one view writes and colours the power
 * counter, one keeps the button over a world point, and one plays its bounce. The views do not
 * call each other. The positioner and the bounce go on working between events, so both stop when
 * they are disabled.
 */
namespace Game.UI;

public sealed class PowerCounterStartWaveView : StartWaveUIView
{
    [Authored] private readonly Label _powerCounter = null!;
    [Authored] private readonly Image _progress = null!;
    [Authored] private readonly Color _enoughColor;
    [Authored] private readonly Color _notEnoughColor;
    [Authored] private readonly Color _enoughProgressColor;
    [Authored] private readonly Color _notEnoughProgressColor;

    public override void OnSubscribeEvents()
    {
        Model.OnPowerSet += OnPowerSet;
        Model.OnPowerEnough += OnPowerEnough;
        Model.OnPowerNotEnough += OnPowerNotEnough;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnPowerSet -= OnPowerSet;
        Model.OnPowerEnough -= OnPowerEnough;
        Model.OnPowerNotEnough -= OnPowerNotEnough;
    }

    private void OnPowerSet(int current, int required)
    {
        _powerCounter.Text = $"{current.ToText()} / {required.ToText()}";
        // The cast keeps the fraction: 30 of 40 gives 0.75, where integer division would give 0. A
        // requirement of zero or less counts as met and fills the bar, which also avoids dividing
        // by zero.
        _progress.Fill = required > 0 ? (float)current / required : 1;
    }

    private void OnPowerEnough() => (_powerCounter.Color, _progress.Color) = (_enoughColor, _enoughProgressColor);

    private void OnPowerNotEnough() => (_powerCounter.Color, _progress.Color) = (_notEnoughColor, _notEnoughProgressColor);
}

/// <summary>Keeps the button over its place in the world.</summary>
public sealed class PositionerStartWaveUIView : StartWaveUIView
{
    [Authored] private readonly UiRect _canvasRT = null!;

    [Inject] private readonly CoroutineHandler _coroutineHandler = null!;

    /// <summary>
    /// The running placement loop, or null when nothing is anchored.
    /// </summary>
    private Routine? _update;

    public override void OnSubscribeEvents()
    {
        Model.OnStartAnchoring += OnStartAnchoring;
        Model.OnStopAnchoring += OnStopAnchoring;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnStartAnchoring -= OnStartAnchoring;
        Model.OnStopAnchoring -= OnStopAnchoring;
    }

    // The loop belongs to a service that outlives the scene.
    public override void OnInitedDisable() => OnStopAnchoring();

    private void OnStartAnchoring(Transform target)
    {
        // Otherwise two loops would pull the button to different targets, and only the newer one
        // could still be stopped.
        OnStopAnchoring();
        // Placed at once, so the button does not wait at its old position until the loop first
        // runs.
        Place(target);
        _update = _coroutineHandler.LoopEndFrameCoroutine(() => Place(target));
    }

    private void OnStopAnchoring()
    {
        // Also reached with _update null, on the first start or a second stop, so KillCoroutine
        // has to accept null.
        _coroutineHandler.KillCoroutine(_update);
        _update = null;
    }

    private void Place(Transform target)
    {
        // The target can be destroyed while the loop runs; the button then stays where it was last
        // placed.
        if (!target.IsAlive())
            return;

        var place = Converter.ConvertWorldPositionToCanvas(target.Position, _canvasRT);
        ((UiRect)Transform).AnchoredPosition = new Vector2(place.X, place.Y);
    }
}

public sealed class TweenStartWaveUIView : StartWaveUIView
{
    [Authored] private readonly UiRect _buttonRT = null!;
    [Authored] private readonly UiRect _buttonLineRT = null!;
    [Authored] private readonly float _lineMotionDiapason = 160;

    private ButtonBounce? _buttonLine;

    public override void OnInitializing() => _buttonLine = new ButtonBounce(_buttonRT, _buttonLineRT);

    public override void OnInitedEnable() => _buttonLine?.PlayLoop(_lineMotionDiapason);

    /// <summary>
    /// Pairs with PlayLoop, so the loop does not go on behind a disabled button.
    /// </summary>
    public override void OnInitedDisable() => _buttonLine?.Stop();
}
