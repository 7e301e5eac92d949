namespace Game.Entity;

/// <summary>Starts the salvo, and reloads when the attack view has finished it.</summary>
public sealed class AttackMissileState(BaseTurretModel model, BaseStateSwitchView switcher) : BaseModelTurretState<BaseTurretModel>(model, switcher)
{
    public override void Enter()
    {
        Model.OnAttackOver += OnAttackOver;
        Model.CallAttackStartEvent();
    }

    public override void Exit() => Model.OnAttackOver -= OnAttackOver;

    private void OnAttackOver() => Switcher.SetState(TurretState.Reload);
}
