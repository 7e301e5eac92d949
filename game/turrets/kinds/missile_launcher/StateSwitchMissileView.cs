/*
 * Builds the launcher's cycle: idle, preparation, salvo, reload. There is no aiming state, so
 * preparation takes the place that aiming has in other turrets.
 */
namespace Game.Entity;

public sealed class StateSwitchMissileView : BaseStateSwitchView
{
    protected override List<TurretStateBundle> CreateStates() =>
    [
        new(new IdleMissileState(Model, this), TurretState.MissileIdle),
        new(new PreparationMissileLauncherState((MissileTurretModel)Model, this), TurretState.MissileLauncherAttackPreparation),
        new(new AttackMissileState(Model, this), TurretState.MissileAttack),
        new(new ReloadMissileState(Model, this), TurretState.Reload),
    ];
}

public sealed class IdleMissileState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseIdleTurretState(model, switcher, TurretState.MissileLauncherAttackPreparation);

/// <summary>
/// Is given preparation as its second way out, so a salvo after a reload can be prepared without
/// passing through idle.
/// </summary>
public sealed class ReloadMissileState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseReloadTurretState(model, switcher, TurretState.MissileIdle, TurretState.MissileLauncherAttackPreparation);
