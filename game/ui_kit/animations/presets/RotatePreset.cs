/*
 * Plugs rotation into OffsetPreset, which reads the rest angles, sets the start angles and tweens
 * to the target; rotateSpace decides whether these touch world or local angles.
 */
namespace Game.UI;

/// <summary>Turns the short way; the offset is pitch, yaw and roll in degrees.</summary>
public class RotatePreset : OffsetPreset
{
    public enum RotateSpace
    {
        Local,
        World,
    }

    public RotateSpace rotateSpace { get; init; } = RotateSpace.World;

    /// <summary>
    /// With FromValue, a rest yaw of 30 and an offset of 90 start at 120 and end at 30.
    /// </summary>
    public AnimateType animateType { get; init; } = AnimateType.FromValue;

    protected override AnimateType Direction => animateType;

    public override Vector3 GetRestValue(Transform transform) => rotateSpace == RotateSpace.World ? transform.WorldAngles : transform.LocalAngles;

    /// <summary>
    /// Has to write the space that GetRestValue reads, since the base hands that rest value back
    /// here.
    /// </summary>
    public override void ResetValues(Transform transform, Vector3 rest)
    {
        if (rotateSpace == RotateSpace.World)
            transform.WorldAngles = rest;
        else
            transform.LocalAngles = rest;
    }

    protected override Tween TweenTo(Transform transform, Vector3 target, float seconds) =>
        rotateSpace == RotateSpace.World ? transform.TweenAngles(target, seconds) : transform.TweenLocalAngles(target, seconds);
}
