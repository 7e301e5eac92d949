namespace Game.UI;

/// <summary>Reddens the edges of the screen: for a moment when the character is hurt, and for as long as he is weak.</summary>
public sealed class DamageScreen : Component
{
    [Authored, FillsItself] private readonly Image _fadeImage = null!;

    [Inject] private readonly CharacterController _character = null!;

    private Tween _fadeSeq;
    private bool _isWeak;

    private static DamageBlock Settings => GameConfig.Instance.UI.Damage;

    public void FadeIn()
    {
        var settings = Settings;
        _isWeak = _character.IsWeak;
        _fadeSeq.Kill();

        _fadeSeq = World.Tweens.Sequence()
            .Append(_fadeImage.TweenAlpha(settings.FadeValue, settings.FadeDuration / 2).Ease(settings.FadeInCurve))
            .Append(FadeToRest());
    }

    protected override void OnFrame()
    {
        if (_character.IsWeak == _isWeak)
            return;

        _isWeak = !_isWeak;
        _fadeSeq.Kill();
        _fadeSeq = FadeToRest();
    }

    private Tween FadeToRest()
    {
        var settings = Settings;
        return _fadeImage.TweenAlpha(_isWeak ? settings.LowHealthValue : 0, settings.FadeDuration / 2).Ease(settings.FadeOutCurve);
    }
}
