namespace Game.Entity;

/// <summary>Aims like all others, but stops turning before it goes idle.</summary>
public sealed class AimingLazerTurretState(BaseTurretModel model, BaseStateSwitchView switcher)
    : BaseAimingTurretState(model, switcher, TurretState.LazerIdle, TurretState.LazerAttack)
{
    protected override void OnTargetLost()
    {
        Model.CallTargetRotationStopEvent();
        Switcher.SetState(TurretState.LazerIdle);
    }
}
