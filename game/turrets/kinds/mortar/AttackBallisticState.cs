namespace Game.Entity;

/// <summary>Attacks once on entry, and waits for the attack view without watching the target.</summary>
public sealed class AttackBallisticState(BallisticTurretModel model, BaseStateSwitchView switcher) : BaseModelTurretState<BallisticTurretModel>(model, switcher)
{
    public override void Enter()
    {
        Model.OnDelayedAttackOver += OnDelayedAttackOver;
        Model.CallAttackEvent();
    }

    public override void Exit() => Model.OnDelayedAttackOver -= OnDelayedAttackOver;

    private void OnDelayedAttackOver() => Switcher.SetState(TurretState.Reload);
}
