namespace Game.Entity;

/// <summary>Attacks in every frame, and reloads only when the attack view says that the last salvo is over.</summary>
public sealed class AttackColtTurretState(ColtTurretModel colt, BaseStateSwitchView switcher) : BaseAttackTurretState(colt, switcher, TurretState.ColtIdle)
{
    public override void Enter()
    {
        colt.OnDelayedAttackOver += Reload;
        base.Enter();
    }

    public override void Exit()
    {
        base.Exit();
        colt.OnDelayedAttackOver -= Reload;
    }

    protected override void OnAmmoEmpty() { }
}
