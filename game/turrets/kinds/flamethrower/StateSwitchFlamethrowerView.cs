/*
 * Builds the flamethrower's four states and ties each to its TurretState key. The classes below
 * add no logic of their own: they pass their follow-up states to the shared bases, and the attack
 * state also changes one setting. A key passed to a base must also be listed in CreateStates, or
 * there is no state to switch to.
 */
namespace Game.Entity;

public sealed class StateSwitchFlamethrowerView : BaseStateSwitchView
{
    protected override List<TurretStateBundle> CreateStates() =>
    [
        new(new IdleFlamethrowerTurretState(Model, this), TurretState.FlamethrowerIdle),
        new(new AimingFlamethrowerTurretState(Model, this), TurretState.FlamethrowerAim),
        new(new AttackFlamethrowerTurretState(Model, this), TurretState.FlamethrowerAttack),
        new(new ReloadFlamethrowerTurretState(Model, this), TurretState.Reload),
    ];
}

public sealed class IdleFlamethrowerTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseIdleTurretState(model, switcher, TurretState.FlamethrowerAim);

public sealed class AimingFlamethrowerTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseAimingTurretState(model, switcher, TurretState.FlamethrowerIdle, TurretState.FlamethrowerAttack);

public sealed class AttackFlamethrowerTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseAttackTurretState(model, switcher, TurretState.FlamethrowerIdle)
{
    /// <summary>
    /// Switches off the pause for a new target, so the attack carries on from one enemy to the
    /// next.
    /// </summary>
    protected override bool PausesForNewTarget => false;
}

/// <summary>
/// The third argument is the idle state and the fourth the aim state.
/// </summary>
public sealed class ReloadFlamethrowerTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseReloadTurretState(model, switcher, TurretState.FlamethrowerIdle, TurretState.FlamethrowerAim);
