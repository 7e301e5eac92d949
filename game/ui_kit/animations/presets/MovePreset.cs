/*
 * Moves a transform in the space that moveType picks. The rest value is read, written back and
 * tweened in that same space, so a value from GetRestValue is only meaningful to a preset with the
 * same moveType.
 */
namespace Game.UI;

public class MovePreset : OffsetPreset
{
    public enum MoveType
    {
        Local,
        World,

        /// <summary>X and Y of an element of a canvas.</summary>
        Anchored,
    }

    public MoveType moveType { get; init; }

    public AnimateType moveTargetType { get; init; } = AnimateType.FromValue;

    protected override AnimateType Direction => moveTargetType;

    /// <summary>
    /// An anchored move needs a UiRect, and the cast throws on another transform. Its Z is stored
    /// as 0, so an anchored position of (3, 4) rests as (3, 4, 0), and AsVector2 drops the Z on the
    /// way back.
    /// </summary>
    public override Vector3 GetRestValue(Transform transform) => moveType switch
    {
        MoveType.Local => transform.LocalPosition,
        MoveType.World => transform.Position,
        _ => new Vector3(((UiRect)transform).AnchoredPosition, 0),
    };

    public override void ResetValues(Transform transform, Vector3 rest)
    {
        if (moveType == MoveType.Local)
            transform.LocalPosition = rest;
        else if (moveType == MoveType.World)
            transform.Position = rest;
        else
            ((UiRect)transform).AnchoredPosition = rest.AsVector2();
    }

    /// <summary>
    /// Anchored is the fallback here and in the two methods above, so a new MoveType needs its own
    /// branch in all three.
    /// </summary>
    protected override Tween TweenTo(Transform transform, Vector3 target, float seconds) => moveType switch
    {
        MoveType.Local => transform.TweenLocalPosition(target, seconds),
        MoveType.World => transform.TweenPosition(target, seconds),
        _ => ((UiRect)transform).TweenAnchored(target.AsVector2(), seconds),
    };

    /// <summary>Local and world moves set their late start values before the delay.</summary>
    protected override Tween Build(Transform transform, Vector3 rest, float delay, Action? onEnd) => moveType == MoveType.Anchored
        ? base.Build(transform, rest, delay, onEnd)
        : transform.Object.World.Tweens.Sequence()
            .Call(() => SetLateStartValues(transform, rest))
            .Append(Travel(transform, rest).After(delay).OnDone(onEnd));
}
