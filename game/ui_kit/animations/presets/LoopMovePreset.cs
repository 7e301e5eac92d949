namespace Game.UI;

/// <summary>Repeats a move. Local and world moves call back and reset after each cycle, anchored ones only after the last.</summary>
public sealed class LoopMovePreset : MovePreset, ILoopPreset
{
    public int loopCount { get; init; } = -1;

    public LoopKind loopType { get; init; }

    public FloatRange delayBetweenLoop { get; init; }

    public override Tween CreateTween(Transform transform, Vector3 rest, Action? onAnimationEndCallback = null)
    {
        var (world, ending) = (transform.Object.World, Ending(transform, rest, onAnimationEndCallback));
        return this.Repeat(world, Build(transform, rest, 0, moveType == MoveType.Anchored ? null : ending), Delay(world), ending);
    }
}
