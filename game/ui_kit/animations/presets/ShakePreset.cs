/*
 * Supplies shakes of scale, rotation and position to ShockPreset, which times them, applies their
 * curves and runs the enabled ones in one sequence.
 */
namespace Game.UI;

public class ShakePreset : ShockPreset
{
    public bool isShakeScaleEnabled { get; init; }

    public ShakeSettings shakeScaleSettings { get; init; } = new();

    public bool isShakeRotationEnabled { get; init; }

    public ShakeSettings shakeRotationSettings { get; init; } = new();

    public bool isShakePositionEnabled { get; init; }

    public ShakeSettings shakePositionSettings { get; init; } = new();

    /// <summary>
    /// Disabled entries are returned too, but Build filters them out before it calls their lambda,
    /// so no tween is made for them. The seconds come from Build, which draws them from the
    /// duration of the same settings.
    /// </summary>
    protected override Part[] Parts(Transform transform) =>
    [
        new(isShakeScaleEnabled, shakeScaleSettings, seconds => transform.ShakeScale(shakeScaleSettings.strength, seconds, shakeScaleSettings.vibrato)),
        new(isShakeRotationEnabled, shakeRotationSettings, seconds => transform.ShakeRotation(shakeRotationSettings.strength, seconds, shakeRotationSettings.vibrato)),
        new(isShakePositionEnabled, shakePositionSettings, seconds => transform.ShakePosition(shakePositionSettings.strength, seconds, shakePositionSettings.vibrato)),
    ];
}
