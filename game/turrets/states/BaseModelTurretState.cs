namespace Game.Entity;

/// <inheritdoc/>
public abstract class BaseModelTurretState<T>(T model, BaseStateSwitchView switcher) : BaseTurretState(switcher) where T : BaseTurretModel
{
    protected T Model => model;

    /// <summary>Searches, turns and checks the aim. A change of state on the way doesn't cut the step short.</summary>
    protected void Track()
    {
        model.CallOverlapUpdateEvent();
        model.CallTargetRotationEvent();
        model.CallTargetAimEvent();
    }

    /// <summary>Goes idle, and sends the rotators back.</summary>
    protected void Rest(TurretState idle)
    {
        Switcher.SetState(idle);
        model.CallTargetRotationStopEvent();
    }
}
