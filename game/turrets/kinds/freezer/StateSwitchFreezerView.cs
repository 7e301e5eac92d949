/*
 * Builds the freezer's four states, keyed by TurretState. Idle, aiming and attack are thin classes
 * over the shared bases, while ReloadFreezerTurretState has its own answer to a reload that ends
 * without a target.
 */
namespace Game.Entity;

public sealed class StateSwitchFreezerView : BaseStateSwitchView
{
    protected override List<TurretStateBundle> CreateStates() =>
    [
        new(new IdleFreezerTurretState(Model, this), TurretState.FreezerIdle),
        new(new AimingFreezerTurretState(Model, this), TurretState.FreezerAim),
        new(new AttackFreezerTurretState(Model, this), TurretState.FreezerAttack),
        new(new ReloadFreezerTurretState(Model, this), TurretState.Reload),
    ];
}

public sealed class IdleFreezerTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseIdleTurretState(model, switcher, TurretState.FreezerAim);

public sealed class AimingFreezerTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseAimingTurretState(model, switcher, TurretState.FreezerIdle, TurretState.FreezerAttack);

public sealed class AttackFreezerTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseAttackTurretState(model, switcher, TurretState.FreezerIdle)
{
    /// <summary>
    /// The freezer's ray, like the flame, isn't paused for a new target.
    /// </summary>
    protected override bool PausesForNewTarget => false;
}
