namespace Game.Entity;

/// <summary>Points one part at the target's body, and levels it for a reload.</summary>
public class FreeRotatorTurretView : BaseRotatorTurretView
{
    [Authored, FillsItself] private readonly FreeTurretRotator _freeTurretRotator = null!;

    protected override BaseTurretRotator[] GetRotators() => [_freeTurretRotator];

    protected override void OnReloadStart() => _freeTurretRotator.RotateVerticalToDefault();
}
