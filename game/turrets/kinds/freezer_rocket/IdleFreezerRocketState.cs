namespace Game.Entity;

/// <summary>Needs no enemy: with ammunition it goes on to attack at once.</summary>
public sealed class IdleFreezerRocketState(BaseTurretModel model, BaseStateSwitchView switcher) : BaseModelTurretState<BaseTurretModel>(model, switcher)
{
    public override void Enter()
    {
        Model.CallIdleEnterEvent();

        if (!Model.IsAmmoEmpty)
            Switcher.SetState(TurretState.Attack);
    }

    public override void Exit() => Model.CallIdleExitEvent();
}
