namespace Game.UI;

/// <summary>Flashes red when the character is hurt.</summary>
public sealed class DamageScreen : Component
{
    [Authored, FillsItself] private readonly Image _fadeImage = null!;

    private Tween _fadeSeq;

    public void FadeIn()
    {
        var settings = GameConfig.Instance.UI.Damage;
        _fadeSeq.Kill();

        _fadeSeq = World.Tweens.Sequence()
            .Append(_fadeImage.TweenAlpha(settings.FadeValue, settings.FadeDuration / 2).Ease(settings.FadeInCurve))
            .Append(_fadeImage.TweenAlpha(0, settings.FadeDuration / 2).Ease(settings.FadeOutCurve));
    }
}
