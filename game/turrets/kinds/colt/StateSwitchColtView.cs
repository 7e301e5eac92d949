/*
 * Builds the colt's four states and wires them by their TurretState keys. Idle, aiming and reload
 * only pass their follow-up states to shared base classes. The attack state needs the colt's own
 * model, because it listens for OnDelayedAttackOver.
 */
namespace Game.Entity;

public sealed class StateSwitchColtView : BaseStateSwitchView
{
    protected override List<TurretStateBundle> CreateStates() =>
    [
        new(new IdleColtTurretState(Model, this), TurretState.ColtIdle),
        new(new AimingColtTurretState(Model, this), TurretState.ColtAim),
        new(new AttackColtTurretState((ColtTurretModel)Model, this), TurretState.ColtAttack),
        new(new ReloadColtTurretState(Model, this), TurretState.Reload),
    ];
}

public sealed class IdleColtTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseIdleTurretState(model, switcher, TurretState.ColtAim);

/// <summary>
/// Idle comes first and attack second. Both have the same type, so the compiler won't notice a
/// swap.
/// </summary>
public sealed class AimingColtTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseAimingTurretState(model, switcher, TurretState.ColtIdle, TurretState.ColtAttack);

public sealed class ReloadColtTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseReloadTurretState(model, switcher, TurretState.ColtIdle, TurretState.ColtAim);
