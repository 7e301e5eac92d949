/*
 * Holds the launcher between idle and attack while a timer runs. Either the timer ends and the
 * salvo starts, or the target is lost and the state rests in idle; both ways out go through Exit.
 */
namespace Game.Entity;

/// <summary>Waits for real seconds before a salvo, and gives up if the target is lost meanwhile.</summary>
public sealed class PreparationMissileLauncherState(MissileTurretModel model, BaseStateSwitchView switcher)
    : BaseModelTurretState<MissileTurretModel>(model, switcher)
{
    private Tween _preparation;

    public override void Enter()
    {
        Model.OnTargetLost += OnTargetLost;
        Model.CallOnAttackPreparationStart();
        _preparation = Switcher.World.Tweens.Call(Model.TurretData.Missile.AttackPreparationTime, OnPrepared).Real();
    }

    /// <summary>
    /// The overlap update goes on during the wait, unlike in the salvo.
    /// </summary>
    public override void LogicUpdate() => Model.CallOverlapUpdateEvent();

    public override void Exit()
    {
        Model.OnTargetLost -= OnTargetLost;
        // Without this, a timer left over from a lost target would still start a salvo.
        _preparation.Kill();
    }

    private void OnTargetLost() => Rest(TurretState.MissileIdle);

    private void OnPrepared()
    {
        Model.CallOnAttackPreparationEnd();
        Switcher.SetState(TurretState.MissileAttack);
    }
}
