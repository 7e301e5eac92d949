namespace Game.UI;

/// <summary>The timing of a preset that moves one value. Times are seconds of game time; a range is drawn anew for each tween.</summary>
[Authored]
public abstract class TimedPreset
{
    public FloatRange delayTime { get; init; }

    public FloatRange animationTime { get; init; } = 0.3f;

    public ChangableCurve animationCurve { get; init; } = new();

    protected float Delay(World world) => delayTime.Pick(world.Random);

    protected float Seconds(World world) => animationTime.Pick(world.Random);
}

public enum AnimateType
{
    /// <summary>From the rest value to the offset.</summary>
    ToValue,

    /// <summary>From the offset to the rest value.</summary>
    FromValue,
}

public enum SetStartValuesType
{
    OnAnimationStart,
    OnDelayEnd,
}
