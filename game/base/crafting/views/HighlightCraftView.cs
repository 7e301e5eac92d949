namespace Game.Entity;

/// <summary>Lets the station pulse when a search for its resource has led the camera to it.</summary>
public sealed class HighlightCraftView : CraftView
{
    [Authored, FillsItself] private readonly Highlight _highlight = null!;

    private Tween _highlightTween;

    public override void OnSubscribeEvents() => Model.OnObserve += OnObserve;

    public override void OnUnsubscribeEvents() => Model.OnObserve -= OnObserve;

    private void OnObserve()
    {
        var settings = GameConfig.Instance.Task.Highlight;
        _highlightTween.Complete();
        _highlight.Enabled = true;

        _highlightTween = _highlight.TweenOverlay(settings.HighlightValue, settings.HighlightDuration)
            .Ease(settings.HighlightCurve)
            .Loops(settings.HighlightLoopCount, LoopKind.Yoyo)
            .OnDone(() => (_highlight.Overlay, _highlight.Enabled) = (0, false));
    }
}
