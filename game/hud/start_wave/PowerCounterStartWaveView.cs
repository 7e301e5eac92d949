/*
 * Shows current against required power as text and as a bar, and colours both by the model's
 * verdict. The view doesn't compare the numbers itself: OnPowerSet changes text and fill, the
 * other two events only the colours.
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
        // The cast keeps the division from cutting to whole numbers: 30 of 40 gives 0.75, not 0. A
        // requirement of 0 or less shows a full bar and avoids dividing by zero.
        _progress.Fill = required > 0 ? (float)current / required : 1;
    }

    private void OnPowerEnough() => (_powerCounter.Color, _progress.Color) = (_enoughColor, _enoughProgressColor);

    private void OnPowerNotEnough() => (_powerCounter.Color, _progress.Color) = (_notEnoughColor, _notEnoughProgressColor);
}
