/*
 * Builds the mortar's cycle: idle, aiming, one attack, reload. The attack state gets the mortar's
 * own model, because it waits for OnDelayedAttackOver, which the base model type does not offer
 * here.
 */
namespace Game.Entity;

public sealed class StateSwitchBallisticView : BaseStateSwitchView
{
    protected override List<TurretStateBundle> CreateStates() =>
    [
        new(new IdleBallisticState(Model, this), TurretState.BallisticIdle),
        new(new AimingBallisticState(Model, this), TurretState.BallisticAim),
        new(new AttackBallisticState((BallisticTurretModel)Model, this), TurretState.BallisticAttack),
        new(new ReloadBallisticState(Model, this), TurretState.Reload),
    ];
}

public sealed class IdleBallisticState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseIdleTurretState(model, switcher, TurretState.BallisticAim);

/// <summary>
/// Goes to the attack once aimed, or back to idle; AimBallisticView is what confirms the aim.
/// </summary>
public sealed class AimingBallisticState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseAimingTurretState(model, switcher, TurretState.BallisticIdle, TurretState.BallisticAttack);

/// <summary>
/// Takes both idle and aiming as ways out of a reload.
/// </summary>
public sealed class ReloadBallisticState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseReloadTurretState(model, switcher, TurretState.BallisticIdle, TurretState.BallisticAim);
