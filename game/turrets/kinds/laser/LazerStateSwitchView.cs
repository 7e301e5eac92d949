/*
 * Builds the laser's states under their own keys, so that the shared idle, aiming, attack and
 * reload logic runs with laser targets. Each key handed to a state as a way out must also be
 * listed here.
 */
namespace Game.Entity;

public sealed class LazerStateSwitchView : BaseStateSwitchView
{
    protected override List<TurretStateBundle> CreateStates() =>
    [
        new(new IdleLazerTurretState(Model, this), TurretState.LazerIdle),
        new(new AimingLazerTurretState(Model, this), TurretState.LazerAim),
        new(new AttackLazerTurretState(Model, this), TurretState.LazerAttack),
        new(new ReloadLazerTurretState(Model, this), TurretState.Reload),
    ];
}

public sealed class IdleLazerTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseIdleTurretState(model, switcher, TurretState.LazerAim);

/// <summary>
/// Its one given way out is idle, so it is not told of the aiming state.
/// </summary>
public sealed class AttackLazerTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseAttackTurretState(model, switcher, TurretState.LazerIdle);

/// <summary>
/// Takes both idle and aiming as ways out of a reload.
/// </summary>
public sealed class ReloadLazerTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseReloadTurretState(model, switcher, TurretState.LazerIdle, TurretState.LazerAim);
