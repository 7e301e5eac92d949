namespace Brimvale.UI;

/// <summary>A hand that swipes to one side and then to the other, fading as it goes.</summary>
public sealed class Tutorial_Swipe : TutorialItem
{
    [Authored] private readonly Image hand = null!;

    /// <summary>Seconds for both swipes.</summary>
    [Authored] private readonly float moveTime = 1.6f;

    protected override Tween Animate() => World.Tweens.Sequence().Append(Swipe(0)).Append(Swipe(1)).Loops(-1);

    private Sequence Swipe(float pivot) => World.Tweens.Sequence()
        .Append(Sway(hand.Rect, 0.5f, pivot, moveTime / 2))
        .Join(hand.TweenAlpha(0, moveTime / 2, from: 1).Ease(Ease.InOutSine));
}
