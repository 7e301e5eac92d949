/*
 * Writes the text into the label as it comes; the controller has already formatted it and dropped
 * repeats.
 */
namespace Game.UI;

/// <summary>Shows the time left.</summary>
public sealed class TimerBuildingProgressView : BuildingProgressView
{
    [Authored] private readonly Label _timer = null!;

    public override void OnSubscribeEvents() => Model.OnUpdateTimer += Show;

    public override void OnUnsubscribeEvents() => Model.OnUpdateTimer -= Show;

    private void Show(string time) => _timer.Text = time;
}
