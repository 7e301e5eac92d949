namespace Game.Entity;

/// <summary>The states of the six kinds that aim and then fire at a fixed pace, as the machine gun does.</summary>
public abstract class PacedStateSwitchView : BaseStateSwitchView
{
    /// <summary>Seconds, at the turret's present level.</summary>
    public abstract float DelayBetweenAttack { get; }

    protected override List<TurretStateBundle> CreateStates() =>
    [
        new(new IdleMachinegunTurretState(Model, this), TurretState.Idle),
        new(new AimingMachinegunTurretState(Model, this), TurretState.Aim),
        new(new AttackMachinegunTurretState(Model, this), TurretState.Attack),
        new(new ReloadMachinegunTurretState(Model, this), TurretState.Reload),
    ];
}

public sealed class IdleMachinegunTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseIdleTurretState(model, switcher, TurretState.Aim);

public sealed class AimingMachinegunTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseAimingTurretState(model, switcher, TurretState.Idle, TurretState.Attack);

public sealed class ReloadMachinegunTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseReloadTurretState(model, switcher, TurretState.Idle, TurretState.Aim);
