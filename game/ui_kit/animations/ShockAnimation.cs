namespace Game.UI;

/// <summary>Punches or shakes its object.</summary>
public abstract class ShockAnimation<THelper>(ShockPreset settings) : SimpleAnimationBase<THelper> where THelper : SimpleAnimationHelper<THelper>
{
    [Authored] private readonly ShockPreset settings = settings;

    public override void PlayAnimation(Action? onAnimationEndCallback = null)
    {
        // A shock ends where it began, so one that began in the middle of the last would leave the object askew.
        animationTween.CompleteSilently();
        base.PlayAnimation(onAnimationEndCallback);
    }

    protected override Tween CreateTween(Action? onEnd) => settings.CreateTween(Transform, onEnd);
}

public sealed class OnEnablePunchAnimation() : ShockAnimation<SimpleAnimationOnEnableHelper>(new PunchPreset());

public sealed class OnDisablePunchAnimation() : ShockAnimation<SimpleAnimationOnDisableHelper>(new PunchPreset());

public sealed class LoopPunchAnimation() : ShockAnimation<SimpleAnimationLoopHelper>(new LoopPunchPreset());

public sealed class OnEnableShakeAnimation() : ShockAnimation<SimpleAnimationOnEnableHelper>(new ShakePreset());

public sealed class OnDisableShakeAnimation() : ShockAnimation<SimpleAnimationOnDisableHelper>(new ShakePreset());

public sealed class LoopShakeAnimation() : ShockAnimation<SimpleAnimationLoopHelper>(new LoopShakePreset());
