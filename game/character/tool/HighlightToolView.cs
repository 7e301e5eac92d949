/*
 * Flashes an overlay when the model asks for a highlight: a tween takes it from zero to the
 * configured strength and back, then switches it off.
 */
namespace Game.Entity.Tool;

/// <summary>A new tool flashes once.</summary>
public sealed class HighlightToolView : ToolView
{
    [Authored, FillsItself] private readonly Highlight _highlighting = null!;

    private Tween _highlight;

    public override void OnInitializing() => _highlighting.Enabled = false;

    public override void OnSubscribeEvents() => Model.OnHighlight += OnHighlight;

    public override void OnUnsubscribeEvents() => Model.OnHighlight -= OnHighlight;

    private void OnHighlight()
    {
        // Must come before Enabled is set: the last flash switches the overlay off when done,
        // which would hide the new one if it came later.
        _highlight.Complete();
        var settings = GameConfig.Instance.Tool.Highlight;
        _highlighting.Enabled = true;
        _highlighting.Color = settings.HighlightColor;
        _highlight = _highlighting.TweenOverlay(settings.HighlightIntension, settings.HighlightDuration, from: 0)
            .Ease(settings.HighlightCurve)
            .Loops(2, LoopKind.Yoyo)
            .OnDone(() => _highlighting.Enabled = false);
    }
}
