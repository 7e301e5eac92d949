/*
 * Each enabling starts an endless tween from scale 1 to 0.9 and back, a second each way; disabling
 * kills it, so pulses don't pile up.
 */
namespace Game.UI;

/// <summary>Pulses its object while it is shown.</summary>
public sealed class NoAdsAnimation : Component
{
    private const float SmallestScale = 0.9f;
    private const float Seconds = 1;

    private Tween _scaleTween;

    protected override void OnEnable() => _scaleTween = Transform.TweenScale(SmallestScale, Seconds, from: 1).Ease(Ease.InOutCubic).Loops(-1, LoopKind.Yoyo);

    protected override void OnDisable() => _scaleTween.Kill();
}
