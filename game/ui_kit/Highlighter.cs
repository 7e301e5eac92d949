/*
 * Plays one overlay flash per call, with a single tween kept so that flashes never overlap.
 */
namespace Game.Components;

/// <summary>Flashes a figure when it is hurt.</summary>
public sealed class Highlighter : Component
{
    [Authored, FillsItself] private readonly Highlight _highlighting = null!;
    [Authored] private readonly float _highlightIntension = 0.75f;
    [Authored] private readonly float _highlightDuration = 0.1f;
    [Authored] private readonly Ease _highlightCurve = Ease.OutQuint;

    private Tween _highlight;

    public void HighlightOverlay()
    {
        _highlight.Complete();
        // The yoyo's two loops run from 0 to 0.75 and back, 0.2 seconds in all by default.
        _highlight = _highlighting.TweenOverlay(_highlightIntension, _highlightDuration, from: 0)
            .Ease(_highlightCurve)
            .Loops(2, LoopKind.Yoyo);
    }
}
