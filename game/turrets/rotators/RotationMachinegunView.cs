namespace Game.Entity;

/// <summary>Turns head and barrel of the machine gun and the rocket launcher. For a reload both return to rest.</summary>
public sealed class RotationMachinegunView : SeparatedGroundedRotatorTurretView
{
    protected override void OnReloadStart() => RotateToDefault();
}
