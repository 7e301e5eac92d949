/*
 * Asks the model for a search in each update, and switches to the next state when the model
 * reports a caught target.
 */
namespace Game.Entity;

/// <summary>Searches until a target is caught.</summary>
public abstract class BaseIdleTurretState(BaseTurretModel model, BaseStateSwitchView switcher, TurretState next)
    : BaseModelTurretState<BaseTurretModel>(model, switcher), IIdleTurretState
{
    public override void Enter()
    {
        Model.CallIdleEnterEvent();
        Model.OnTargetCatched += OnTargetCatched;
    }

    public override void LogicUpdate() => Model.CallOverlapUpdateEvent();

    public override void Exit()
    {
        Model.CallIdleExitEvent();
        StopListening();
    }

    /// <summary>
    /// May run before Exit does the same, since removing a handler that is already gone does
    /// nothing.
    /// </summary>
    public void StopListening() => Model.OnTargetCatched -= OnTargetCatched;

    private void OnTargetCatched() => Switcher.SetState(next);
}
