/*
 * Raises the aim event on every update and the attack event whenever the pace grants a turn.
 * AttackFreezerRocketView answers the latter with a rocket.
 */
namespace Game.Entity;

/// <summary>Fires at a fixed pace, without searching or turning, until the magazine is empty.</summary>
public sealed class AttackFreezerRocketState(FreezerRocketTurretModel model, BaseStateSwitchView switcher)
    : BaseModelTurretState<FreezerRocketTurretModel>(model, switcher)
{
    private readonly AttackPace _pace = new();

    /// <summary>
    /// Subscribed only while this state is active, so an empty magazine triggers the switch to
    /// Reload from here alone.
    /// </summary>
    public override void Enter() => Model.OnAmmoEmpty += OnAmmoEmpty;

    public override void LogicUpdate()
    {
        Model.CallTargetAimEvent();

        if (_pace.TakeTurn(Switcher.World.Time.Now, Model.FreezerRocketData.FreezerRocket.DelayBetweenAttack))
            Model.CallAttackEvent();
    }

    public override void Exit()
    {
        Model.CallAttackOverEvent();
        Model.OnAmmoEmpty -= OnAmmoEmpty;
    }

    private void OnAmmoEmpty() => Switcher.SetState(TurretState.Reload);
}
