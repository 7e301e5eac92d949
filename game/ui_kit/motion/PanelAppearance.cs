/*
 * Plays alpha and scale as one sequence, in a handle that both directions share, so a new request
 * replaces the running one. Appear first resets both values, while Disappear goes on from the
 * present ones.
 */
namespace Game.UI;

/// <summary>Lets a panel grow and fade into view, and out of it, also in a paused game.</summary>
public sealed class PanelAppearance(CanvasGroup _fader, UiRect _rect)
{
    private Tween _appearance;

    private static PanelAppearanceBlock Settings => GameConfig.Instance.UITweens.PanelAppearance;

    public void Appear() => Appear(Settings.AppearanceFromScale, Settings.AppearanceDuration, Settings.AppearanceCurve);

    public void Appear(float scale, float duration, Ease curve)
    {
        // The kill also drops the callback of a disappearance, so a panel that is called back
        // isn't switched off by it later.
        _appearance.Kill();
        _fader.Alpha = 0;
        _rect.LocalScale = new Vector3(scale);
        _appearance = Play(alpha: 1, scale: 1, duration, curve);
    }

    public void Disappear(Action? onComplete)
    {
        _appearance.Kill();
        _appearance = Play(alpha: 0, Settings.AppearanceFromScale, Settings.AppearanceDuration, Settings.AppearanceCurve).OnDone(onComplete);
    }

    /// <summary>All there, or all gone.</summary>
    public void Stop() => _appearance.Complete();

    /// <summary>
    /// Join runs the scaling beside the fade, so the whole takes the given seconds, not twice that.
    /// </summary>
    private Tween Play(float alpha, float scale, float seconds, Ease curve) => _rect.Object.World.Tweens.Sequence()
        .Append(_fader.TweenAlpha(alpha, seconds).Ease(curve))
        .Join(_rect.TweenScale(scale, seconds).Ease(curve))
        .Real();
}
