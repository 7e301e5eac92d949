namespace Game.UI;

/// <summary>Any workshop's result: shakes the old icon, and turns it into the new one behind a flash.</summary>
public sealed class IconToolResultView : ToolResultView
{
    [Authored] private readonly Image _icon = null!;

    /// <summary>The flash.</summary>
    [Authored] private readonly Image _fade = null!;

    private Tween _seq;

    public override void OnSubscribeEvents() => Model.OnIconSet += OnIconSet;

    public override void OnUnsubscribeEvents() => Model.OnIconSet -= OnIconSet;

    private void OnIconSet(Sprite previous, Sprite icon)
    {
        var (rect, settings) = (_icon.Rect, Settings);
        _seq.Kill();
        _fade.Object.SetActive(true);
        _fade.Alpha = 0;
        _icon.Sprite = previous;
        rect.LocalAngles = Vector3.Zero;
        rect.LocalScale = new Vector3(settings.IconInSize);

        _seq = World.Tweens.Sequence()
            .Wait(settings.FadeDuration)
            .Append(rect.PunchRotation(Vector3.UnitZ * settings.IconInForce, settings.IconInDuration, settings.IconInRandomness).Ease(settings.IconInCurve))
            .Join(rect.TweenScale(1, settings.IconInDuration).Ease(settings.IconInCurve))
            .Join(_fade.TweenAlpha(1, settings.IconInDuration).Ease(settings.IconInCurve))
            .Call(() => Swap(icon))
            .Append(_fade.TweenAlpha(0, settings.IconOutDuration).Ease(settings.IconOutCurve))
            .Join(rect.TweenScale(settings.IconInSize, settings.IconOutDuration).Ease(settings.IconOutScaleCurve))
            .Join(rect.PunchRotation(Vector3.UnitZ * settings.IconOutForce, settings.IconOutDuration, settings.IconOutRandomness).Ease(settings.IconOutCurve))
            .Append(rect.TweenScale(1, settings.IconFinalScaleDuration).Ease(settings.IconFinalScaleCurve));
    }

    private void Swap(Sprite icon)
    {
        _icon.Sprite = icon;
        Model.CallIconFXActivateEvent();
    }
}
