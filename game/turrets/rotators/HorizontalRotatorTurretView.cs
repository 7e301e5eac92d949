/*
 * Hands its single rotator to the base view, which drives it; the start of a reload moves nothing
 * here.
 */
namespace Game.Entity;

/// <summary>Turns a head towards the target.</summary>
public sealed class HorizontalRotatorTurretView : BaseRotatorTurretView
{
    [Authored, FillsItself] private readonly HorizontalTurretRotator _horizontalTurretRotator = null!;

    protected override BaseTurretRotator[] GetRotators() => [_horizontalTurretRotator];
}
