/*
 * Gives a map icon one of three looks, and the active one an endless pulse as well. The three
 * setters go through Rest, which ends a running pulse and restores the icon first. OnCreate has to
 * store startScale before any of them is called, because Rest writes it back.
 */
using Game.UI;

namespace Brimvale.UI;

/// <summary>The mark of a level on a map, which pulses while that level is played.</summary>
public sealed class LevelInProgressBarUI : Component
{
    [Authored, FillsItself] private readonly Image icon = null!;
    [Authored] private readonly ImageLook activeSprite = null!;
    [Authored] private readonly ImageLook inactiveSprite = null!;
    [Authored] private readonly ImageLook completedSprite = null!;
    [Authored] private readonly float pulseDuration = 0.6f;
    [Authored] private readonly float minPulseAlpha = 0.5f;
    [Authored] private readonly float maxPulseAlpha = 1;
    [Authored] private readonly float minPulseScale = 0.9f;
    [Authored] private readonly float maxPulseScale = 1.1f;
    [Authored] private readonly Ease pulseEase = Ease.InOutCircular;

    private Tween _pulse;
    private Vector3 startScale;

    public void SetActive()
    {
        Rest(activeSprite);
        // With the defaults, alpha falls from 1 to 0.5 while the scale grows from 0.9 to 1.1, in
        // 0.6 seconds; Yoyo then plays it backwards.
        _pulse = World.Tweens.Sequence()
            .Append(icon.TweenAlpha(minPulseAlpha, pulseDuration, from: maxPulseAlpha).Ease(pulseEase))
            .Join(icon.Transform.TweenScale(maxPulseScale, pulseDuration, from: minPulseScale).Ease(pulseEase))
            .Loops(-1, LoopKind.Yoyo);
    }

    public void SetInactive() => Rest(inactiveSprite);

    public void SetCompleted() => Rest(completedSprite);

    protected override void OnCreate() => startScale = icon.Transform.LocalScale;

    private void Rest(ImageLook look)
    {
        _pulse.Kill();
        look.ApplyTo(icon);
        // A pulse can be cut off at any point, so alpha and scale are both set back.
        icon.Alpha = 1;
        icon.Transform.LocalScale = startScale;
    }
}
