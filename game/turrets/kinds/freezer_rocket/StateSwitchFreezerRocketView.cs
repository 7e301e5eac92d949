/*
 * Builds the three states of a turret that has no aiming: Idle, Attack and Reload.
 */
namespace Game.Entity;

public sealed class StateSwitchFreezerRocketView : BaseStateSwitchView
{
    protected override List<TurretStateBundle> CreateStates() =>
    [
        new(new IdleFreezerRocketState(Model, this), TurretState.Idle),
        new(new AttackFreezerRocketState((FreezerRocketTurretModel)Model, this), TurretState.Attack),
        new(new ReloadFreezerRocketState(Model, this), TurretState.Reload),
    ];
}

/// <summary>
/// Idle serves for both outcomes, with or without a target, and goes on to Attack itself if there
/// is ammunition.
/// </summary>
public sealed class ReloadFreezerRocketState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseReloadTurretState(model, switcher, idle: TurretState.Idle, aim: TurretState.Idle);
