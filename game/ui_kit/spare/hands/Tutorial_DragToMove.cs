/*
 * Moves a hand through a closed list of points in an endless sequence. The points are made on the
 * first play and kept, because later the hand no longer stands at the centre.
 */
namespace Brimvale.UI;

/// <summary>A hand that draws a figure of eight round two points.</summary>
public sealed class Tutorial_DragToMove : TutorialItem
{
    [Authored] private readonly Transform hand = null!;
    [Authored] private readonly Transform leftInfinityCenter = null!;
    [Authored] private readonly Transform rightInfinityCenter = null!;

    /// <summary>Seconds for one round.</summary>
    [Authored] private readonly float moveTime = 2.5f;
    [Authored] private readonly bool playOnAwake;

    private List<Vector2>? _points;

    protected override void OnEnable()
    {
        if (playOnAwake)
            Play();
    }

    protected override Tween Animate()
    {
        // Half the distance between the two points: at -50 and 50 the focus is 50.
        var focus = Vector3.Distance(leftInfinityCenter.LocalPosition, rightInfinityCenter.LocalPosition) / 2;
        _points ??= BernoulliLemniscate.GeneratePoint(hand.LocalPosition.AsVector2(), focus);
        // Starting on the last point makes the first step close the figure, so rounds join without
        // a jump.
        hand.LocalPosition = new Vector3(_points[^1], 0);
        var round = World.Tweens.Sequence();

        foreach (var point in _points)
            round.Append(hand.TweenLocalPosition(new Vector3(point, 0), moveTime / _points.Count).Ease(Ease.Linear));

        return round.Loops(-1);
    }
}
