namespace Game.UI;

/// <summary>Builds running punches or shakes of scale, rotation and position, which start together.</summary>
[Authored]
public abstract class ShockPreset
{
    public virtual Tween CreateTween(Transform transform, Action? onAnimationEndCallback = null) =>
        Build(transform, isDelayed: true).OnDone(onAnimationEndCallback);

    /// <summary>Scale, rotation and position, enabled or not.</summary>
    protected abstract Part[] Parts(Transform transform);

    protected Tween Build(Transform transform, bool isDelayed)
    {
        var world = transform.Object.World;
        var sequence = world.Tweens.Sequence();

        foreach (var (_, settings, create) in Parts(transform).Where(part => part.IsEnabled))
            sequence.Insert(isDelayed ? settings.delay.Pick(world.Random) : 0, settings.curve.ApplyTo(create(settings.duration.Pick(world.Random))));

        return sequence;
    }

    protected float LongestDelay(Transform transform) => Parts(transform).Max(part => part.Settings.delay.Pick(transform.Object.World.Random));

    /// <param name="Create">Builds the tween for a length in seconds.</param>
    protected readonly record struct Part(bool IsEnabled, ShakeSettings Settings, Func<float, Tween> Create);
}

[Authored]
public class ShakeSettings
{
    public Vector3 strength { get; init; } = Vector3.One;

    /// <summary>Swings a second.</summary>
    public int vibrato { get; init; } = 10;

    public FloatRange delay { get; init; }

    public FloatRange duration { get; init; } = 0.3f;

    public ChangableCurve curve { get; init; } = new();
}

public sealed class PunchSettings : ShakeSettings
{
    /// <summary>How far it swings to the far side, from 0 to 1.</summary>
    public FloatRange elasticity { get; init; } = 1;
}
