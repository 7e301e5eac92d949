namespace Game.Entity;

/// <summary>Lets the target of a task or a search pulse while the camera shows it.</summary>
internal sealed class TargetFlash
{
    private readonly Highlight _effect;
    private Tween _highlightTween;

    public TargetFlash(Highlight effect)
    {
        _effect = effect;
        SwitchOff();
    }

    public void Play()
    {
        var settings = GameConfig.Instance.Task.Highlight;
        _highlightTween.Complete();
        _effect.Enabled = true;

        _highlightTween = _effect.TweenOverlay(settings.HighlightValue, settings.HighlightDuration)
            .Ease(settings.HighlightCurve)
            .Loops(settings.HighlightLoopCount, LoopKind.Yoyo)
            .OnDone(SwitchOff);
    }

    private void SwitchOff() => (_effect.Overlay, _effect.Enabled) = (0, false);
}
