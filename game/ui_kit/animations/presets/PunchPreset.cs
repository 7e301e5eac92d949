/*
 * Supplies punches of scale, rotation and position to ShockPreset, which picks each delay and
 * duration, applies the curve and puts the enabled ones into one sequence.
 */
namespace Game.UI;

public class PunchPreset : ShockPreset
{
    public bool isPunchScaleEnabled { get; init; }

    public PunchSettings punchScaleSettings { get; init; } = new();

    public bool isPunchRotationEnabled { get; init; }

    public PunchSettings punchRotationSettings { get; init; } = new();

    public bool isPunchPositionEnabled { get; init; }

    public PunchSettings punchPositionSettings { get; init; } = new();

    protected override Part[] Parts(Transform transform) =>
    [
        Punch(transform, isPunchScaleEnabled, punchScaleSettings, transform.PunchScale),
        Punch(transform, isPunchRotationEnabled, punchRotationSettings, transform.PunchRotation),
        Punch(transform, isPunchPositionEnabled, punchPositionSettings, transform.PunchPosition),
    ];

    /// <summary>
    /// Elasticity is drawn inside the lambda, so each tween gets its own value and a disabled part
    /// draws none. Strength and vibrato go through as they are set.
    /// </summary>
    private static Part Punch(Transform transform, bool isEnabled, PunchSettings settings, Func<Vector3, float, int, float, Tween> punch) =>
        new(isEnabled, settings, seconds => punch(settings.strength, seconds, settings.vibrato, settings.elasticity.Pick(transform.Object.World.Random)));
}
