/*
 * Loops one sequence of press, sway and release. With the default times a cycle takes 0.2 + 0.4 +
 * 0.8 + 0.4 + 0.2 + 0.5 = 2.5 seconds, and ends in the pose it began with.
 */
namespace Brimvale.UI;

/// <summary>A hand that presses, sways to both sides and lets go.</summary>
public sealed class Tutorial_HoldToMove : TutorialItem
{
    [Authored] private readonly UiRect hand = null!;
    [Authored] private readonly float moveTime = 0.8f;
    [Authored] private readonly float pressTime = 0.2f;
    [Authored] private readonly float interval = 0.5f;

    protected override Tween Animate() => World.Tweens.Sequence()
        .Append(hand.TweenScale(0.8f, pressTime, from: 1))
        .Append(Sway(hand, 0.5f, 0, moveTime / 2))
        .Append(Sway(hand, 0, 1, moveTime))
        .Append(Sway(hand, 1, 0.5f, moveTime / 2))
        .Append(hand.TweenScale(1, pressTime))
        .Wait(interval)
        .Loops(-1);
}
