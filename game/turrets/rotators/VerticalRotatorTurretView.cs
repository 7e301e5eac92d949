/*
 * Hands the base view one pitch rotator; the start of a reload does not level it.
 */
namespace Game.Entity;

/// <summary>Tips a barrel towards the target.</summary>
public sealed class VerticalRotatorTurretView : BaseRotatorTurretView
{
    [Authored, FillsItself] private readonly VerticalTurretRotator _verticalTurretRotator = null!;

    protected override BaseTurretRotator[] GetRotators() => [_verticalTurretRotator];
}
