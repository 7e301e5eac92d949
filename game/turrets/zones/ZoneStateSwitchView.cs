namespace Game.Entity;

/// <summary>Runs the states of a zone kind.</summary>
public abstract class ZoneStateSwitchView : BaseStateSwitchView
{
    protected override void InitializeStateSwitcher()
    {
        base.InitializeStateSwitcher();

        // A physics step may have reported what stands inside before any state was listening.
        ((BaseZoneTurretModel)Model).CallTriggerReloadEvent();
    }
}
