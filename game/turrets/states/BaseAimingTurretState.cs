/*
 * Tracks the target in each update, and leaves for the attack state once the model reports the
 * aim, or for idle once it reports the loss.
 */
namespace Game.Entity;

/// <summary>Turns towards the target until the aim is confirmed or the target is lost.</summary>
public abstract class BaseAimingTurretState(BaseTurretModel model, BaseStateSwitchView switcher, TurretState idle, TurretState attack)
    : BaseModelTurretState<BaseTurretModel>(model, switcher)
{
    public override void Enter()
    {
        Model.OnTargetAimed += OnTargetAimed;
        Model.OnTargetLost += OnTargetLost;
        // Stops the rotators' tween back to rest, which would otherwise work against the tracking.
        Model.CallTargetRotationStartEvent();
    }

    public override void LogicUpdate() => Track();

    public override void Exit()
    {
        Model.OnTargetAimed -= OnTargetAimed;
        Model.OnTargetLost -= OnTargetLost;
    }

    protected virtual void OnTargetLost() => Rest(idle);

    private void OnTargetAimed() => Switcher.SetState(attack);
}
