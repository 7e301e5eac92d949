/*
 * Remembers the rest pose of its object and gives it to the preset, which reads, sets and tweens
 * position or rotation relative to it. The subclasses only pair a preset with the helper that
 * plays it.
 */
namespace Game.UI;

/// <summary>Moves or turns its object. The pose that it finds at its first play is the rest pose from then on.</summary>
public abstract class OffsetAnimation<THelper>(OffsetPreset settings) : SimpleAnimationBase<THelper> where THelper : SimpleAnimationHelper<THelper>
{
    [Authored] private readonly OffsetPreset settings = settings;

    private Vector3? _rest;

    protected override Tween CreateTween(Action? onEnd)
    {
        // Read once only: a play that interrupts another finds the object displaced, and taking
        // that pose as the rest would make it drift with each replay.
        var rest = _rest ??= settings.GetRestValue(Transform);

        // Applied at once, before any delay of the tween has passed.
        if (settings.setStartValues == SetStartValuesType.OnAnimationStart)
            settings.SetStartValues(Transform, rest);

        return settings.CreateTween(Transform, rest, onEnd);
    }
}

public sealed class OnEnableMoveAnimation() : OffsetAnimation<SimpleAnimationOnEnableHelper>(new MovePreset());

public sealed class OnDisableMoveAnimation() : OffsetAnimation<SimpleAnimationOnDisableHelper>(new MovePreset());

public sealed class LoopMoveAnimation() : OffsetAnimation<SimpleAnimationLoopHelper>(new LoopMovePreset());

public sealed class OnEnableRotateAnimation() : OffsetAnimation<SimpleAnimationOnEnableHelper>(new RotatePreset());

public sealed class OnDisableRotateAnimation() : OffsetAnimation<SimpleAnimationOnDisableHelper>(new RotatePreset());

public sealed class LoopRotateAnimation() : OffsetAnimation<SimpleAnimationLoopHelper>(new LoopRotatePreset());
