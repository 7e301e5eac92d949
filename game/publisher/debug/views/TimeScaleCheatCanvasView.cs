/*
 * Two buttons move World.Time.Scale by one between 1 and 3, and the label shows the result. No
 * speed is stored here: each press starts from the scale that World.Time reports at that moment.
 */
namespace Game.UI;

/// <summary>Runs the game at single, double or triple speed. Behind a pausing screen it chooses the speed for afterwards.</summary>
public sealed class TimeScaleCheatCanvasView : CheatCanvasView
{
    private const int Slowest = 1;
    private const int Fastest = 3;

    [Authored] private readonly Label _timeScaleCounter = null!;
    [Authored] private readonly TimeScaleCheatButton _increaseTimeButton = null!;
    [Authored] private readonly TimeScaleCheatButton _decreaseTimeButton = null!;

    public override void OnInitializing() => _timeScaleCounter.Text = ((int)World.Time.Scale).ToText();

    public override void OnSubscribeEvents()
    {
        _increaseTimeButton.Subscribe(Increase);
        _decreaseTimeButton.Subscribe(Decrease);
    }

    public override void OnUnsubscribeEvents()
    {
        _increaseTimeButton.Unsubscribe(Increase);
        _decreaseTimeButton.Unsubscribe(Decrease);
    }

    private void Increase() => Change(+1);

    private void Decrease() => Change(-1);

    private void Change(int step)
    {
        // The cast drops any fraction before the step, and the clamp holds the range: 3 + 1 stays
        // at 3, and 1 - 1 stays at 1, so the decrease button can't bring the game to a halt.
        var scale = Math.Clamp((int)World.Time.Scale + step, Slowest, Fastest);
        World.Time.Scale = scale;
        _timeScaleCounter.Text = scale.ToText();
    }
}

public sealed class TimeScaleCheatButton : BaseButton;
