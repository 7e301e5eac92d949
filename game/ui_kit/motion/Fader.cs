namespace Game.UI;

/// <summary>Fades something in and out. A new fade silences the last one.</summary>
public abstract class Fader
{
    protected Tween fadeTween;

    public virtual void Fadein(Action? onComplete) => Fade(1, onComplete);

    public virtual void FadeOut(Action? onComplete) => Fade(0, onComplete);

    /// <summary>Ends a fade where it is, without its callback.</summary>
    public void Halt() => fadeTween.Kill();

    protected abstract Tween TweenAlpha(float to, float seconds);

    private void Fade(float alpha, Action? onComplete)
    {
        var settings = GameConfig.Instance.UITweens.Fader;
        fadeTween.Kill();
        fadeTween = TweenAlpha(alpha, settings.FadeDuration).Ease(settings.FadeCurve).OnDone(onComplete);
    }
}
