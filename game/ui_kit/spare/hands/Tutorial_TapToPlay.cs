namespace Brimvale.UI;

/// <summary>A hand that taps, with a circle that lights up under it.</summary>
public sealed class Tutorial_TapToPlay : TutorialItem
{
    [Authored] private readonly UiRect hand = null!;
    [Authored] private readonly Image circle = null!;

    /// <summary>Seconds until the hand is down.</summary>
    [Authored] private readonly float moveTime = 0.4f;
    [Authored] private readonly float interval = 0.4f;

    protected override Tween Animate()
    {
        circle.Color = Color.White.WithAlpha(0);

        return World.Tweens.Sequence()
            .Append(hand.TweenScale(0.9f, moveTime, from: 1).Ease(Ease.InOutSine).Loops(2, LoopKind.Yoyo))
            .Insert(0.65f * moveTime, circle.TweenAlpha(1, 0.35f * moveTime).Ease(Ease.InOutSine).Loops(2, LoopKind.Yoyo))
            .Wait(interval)
            .Loops(-1);
    }
}
