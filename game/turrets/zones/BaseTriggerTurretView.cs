namespace Game.Entity;

/// <summary>Turns the reports of a trigger into events of the zone's model.</summary>
public abstract class BaseTriggerTurretView<T, K> : ZoneTurretView where T : BaseTurretTrigger<K> where K : class
{
    [Authored, FillsItself] private readonly T _turretTrigger = null!;

    public override void OnSubscribeEvents()
    {
        _turretTrigger.OnEnter += _ => Model.CallZoneTriggeredEvent();
        _turretTrigger.OnEnter += OnEnter;
        _turretTrigger.OnExit += OnExit;
        Model.OnTriggerReload += OnTriggerReload;
    }

    protected abstract void OnEnter(K catched);

    protected abstract void OnExit(K catched);

    /// <summary>Physics takes a collider that was off for a new one, and reports all that touches it in its next step.</summary>
    private void OnTriggerReload()
    {
        _turretTrigger.Deactivate();
        _turretTrigger.Activate();
    }
}
