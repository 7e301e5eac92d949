/*
 * Copies the controller's text to the label. The text arrives already formatted, and only when the
 * time differs from the last one shown.
 */
namespace Game.UI;

/// <summary>Any station's progress: writes the time left.</summary>
public sealed class TimerToolProgressionView : ToolProgressionView
{
    [Authored] private readonly Label _timer = null!;

    public override void OnSubscribeEvents() => Model.OnUpdateTimer += OnUpdateTimer;

    public override void OnUnsubscribeEvents() => Model.OnUpdateTimer -= OnUpdateTimer;

    private void OnUpdateTimer(string text) => _timer.Text = text;
}
