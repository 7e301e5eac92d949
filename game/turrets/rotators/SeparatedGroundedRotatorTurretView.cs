namespace Game.Entity;

/// <summary>Turns a head and tips its barrel towards the target. For a reload only the barrel returns to rest.</summary>
public class SeparatedGroundedRotatorTurretView : BaseRotatorTurretView
{
    [Authored, FillsItself] private readonly HorizontalTurretRotator _horizontalTurretRotator = null!;
    [Authored, FillsItself] private readonly VerticalTurretRotator _verticalTurretRotator = null!;

    protected override BaseTurretRotator[] GetRotators() => [_horizontalTurretRotator, _verticalTurretRotator];

    protected override void OnReloadStart() => _verticalTurretRotator.RotateToDefault();
}
