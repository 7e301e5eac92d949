namespace Game.UI;

/// <summary>Two damage figures that begin in one place and slide apart, while the new one fades in.</summary>
public sealed class DamageComparison : Component
{
    [Authored] private readonly Label _previousDamage = null!;
    [Authored] private readonly Label _newDamage = null!;
    [Authored] private readonly UiRect _previousDamageRT = null!;
    [Authored] private readonly UiRect _newDamageRT = null!;
    [Authored] private readonly CanvasGroup _newDamageGroup = null!;

    private Tween _damageSeq;

    public void Play(int previous, int next, float delay, Motion motion)
    {
        _damageSeq.Kill();
        (_previousDamage.Text, _newDamage.Text) = (previous.ToText(), next.ToText());
        _previousDamageRT.AnchoredPosition = _newDamageRT.AnchoredPosition = Vector2.Zero;

        _damageSeq = World.Tweens.Sequence()
            .Insert(delay, _newDamageRT.TweenAnchoredX(motion.Offset, motion.Duration).Ease(motion.Curve))
            .Insert(delay, _previousDamageRT.TweenAnchoredX(-motion.Offset, motion.Duration).Ease(motion.Curve))
            .Insert(delay + motion.FadeDelay, _newDamageGroup.TweenAlpha(1, motion.Duration, from: 0).Ease(motion.Curve))
            .Insert(delay + motion.FadeDelay, _newDamage.Rect.TweenScale(1, motion.ScaleDuration, from: motion.Scale).Ease(motion.ScaleCurve));
    }

    /// <param name="Offset">How far each figure slides, in canvas units.</param>
    /// <param name="Scale">The new figure shrinks from this scale to 1.</param>
    public readonly record struct Motion(float Offset, float Duration, Ease Curve, float FadeDelay, float Scale, float ScaleDuration, Ease ScaleCurve);
}
