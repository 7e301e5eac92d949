namespace Game.Entity;

/// <summary>Waits for the reload, and goes on searching meanwhile.</summary>
public abstract class BaseReloadTurretState(BaseTurretModel model, BaseStateSwitchView switcher, TurretState idle, TurretState aim)
    : BaseModelTurretState<BaseTurretModel>(model, switcher)
{
    public override void Enter()
    {
        Model.OnReloadCompleted += OnReloadCompleted;
        Model.CallReloadStartEvent();
    }

    public override void LogicUpdate() => Model.CallOverlapUpdateEvent();

    public override void Exit() => Model.OnReloadCompleted -= OnReloadCompleted;

    /// <summary>The reload is complete, and a target is held.</summary>
    protected virtual void OnReloadedEnemyLeft() => Switcher.SetState(aim);

    protected virtual void OnReloadedEnemyNull() => Rest(idle);

    private void OnReloadCompleted()
    {
        if (Model.IsTargetCatched)
            OnReloadedEnemyLeft();
        else
            OnReloadedEnemyNull();
    }
}
