namespace Game.UI;

/// <summary>Builds paused tweens between a rest value and that value plus <see cref="offset"/>.</summary>
public abstract class OffsetPreset : TimedPreset
{
    public Vector3 offset { get; init; }

    public SetStartValuesType setStartValues { get; init; }

    public bool isResetValuesOnCompleted { get; init; } = true;

    protected abstract AnimateType Direction { get; }

    /// <summary>The present position or rotation, in the preset's space.</summary>
    public abstract Vector3 GetRestValue(Transform transform);

    /// <summary>Sets the position or rotation, in the preset's space.</summary>
    public abstract void ResetValues(Transform transform, Vector3 rest);

    public void SetStartValues(Transform transform, Vector3 rest) => ResetValues(transform, Direction == AnimateType.FromValue ? rest + offset : rest);

    public virtual Tween CreateTween(Transform transform, Vector3 rest, Action? onAnimationEndCallback = null) =>
        Build(transform, rest, Delay(transform.Object.World), Ending(transform, rest, onAnimationEndCallback)).Pause();

    protected abstract Tween TweenTo(Transform transform, Vector3 target, float seconds);

    /// <summary>With <see cref="SetStartValuesType.OnDelayEnd"/>, the start values are set when the delay is over.</summary>
    protected virtual Tween Build(Transform transform, Vector3 rest, float delay, Action? onEnd) =>
        Travel(transform, rest).After(delay).OnStart(() => SetLateStartValues(transform, rest)).OnDone(onEnd);

    protected Tween Travel(Transform transform, Vector3 rest) =>
        animationCurve.ApplyTo(TweenTo(transform, Direction == AnimateType.ToValue ? rest + offset : rest, Seconds(transform.Object.World)));

    protected void SetLateStartValues(Transform transform, Vector3 rest)
    {
        if (setStartValues == SetStartValuesType.OnDelayEnd)
            SetStartValues(transform, rest);
    }

    protected Action Ending(Transform transform, Vector3 rest, Action? callback) => () =>
    {
        callback?.Invoke();

        if (isResetValuesOnCompleted)
            ResetValues(transform, rest);
    };
}
