namespace Game.Entity;

/// <summary>Waits for the reload, and then has the enemies inside reported again.</summary>
public sealed class ReloadZoneState<T>(T model, BaseStateSwitchView switcher, TurretState idle)
    : BaseModelTurretState<T>(model, switcher) where T : BaseZoneTurretModel
{
    public override void Enter()
    {
        Model.OnReloadCompleted += OnReloadCompleted;
        Model.CallReloadStartEvent();
    }

    public override void Exit() => Model.OnReloadCompleted -= OnReloadCompleted;

    private void OnReloadCompleted()
    {
        Switcher.SetState(idle);
        Model.CallTriggerReloadEvent();
    }
}
