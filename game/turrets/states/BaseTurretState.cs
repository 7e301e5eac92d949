namespace Game.Entity;

/// <summary>A state of a turret. It speaks only to the model, and removes in <see cref="BaseState.Exit"/> every listener that it has added.</summary>
public abstract class BaseTurretState(BaseStateSwitchView switcher) : BaseState
{
    protected BaseStateSwitchView Switcher => switcher;
}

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
