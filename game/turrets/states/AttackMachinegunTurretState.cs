namespace Game.Entity;

/// <summary>Fires at a fixed pace, also while the turret swings to a new target. All kinds of a <see cref="PacedStateSwitchView"/> use it.</summary>
public sealed class AttackMachinegunTurretState(BaseTurretModel model, PacedStateSwitchView switcher)
    : BaseAttackTurretState(model, switcher, TurretState.Idle)
{
    private readonly AttackPace _pace = new();

    /// <summary>Shots that leave after the attack can empty the magazine while no state listens for that.</summary>
    protected override void Begin()
    {
        if (Model.IsAmmoEmpty)
            Reload();
    }

    protected override void Attack()
    {
        if (_pace.TakeTurn(switcher.World.Time.Now, switcher.DelayBetweenAttack))
            Model.CallAttackEvent();
    }
}
