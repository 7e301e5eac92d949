namespace Game.Entity;

/// <summary>Shows the range tile while the turret isn't idle, and once for the player after a claim.</summary>
public sealed class VisionZoneTurretView : GeneralTurretView
{
    [Authored, FillsItself] private readonly VisionZoneController _tile = null!;

    /// <summary>The turret is at work, so the tile stays after a demonstration.</summary>
    private bool _isWorking;

    public override void OnInitializing()
    {
        _tile.ForceInit();
        _tile.Deactivate();
    }

    public override void OnSubscribeEvents()
    {
        Model.OnIdleEnter += OnIdleEnter;
        Model.OnIdleExit += OnIdleExit;
        Model.OnVisualZoneActivate += OnVisualZoneActivate;
        Model.OnVisualZoneDeactivate += OnVisualZoneDeactivate;
        Model.OnVisualZoneDemonstrate += OnVisualZoneDemonstrate;
    }

    private void OnIdleEnter()
    {
        // A new turret becomes idle in the frame of its claim, which must not cut the demonstration off.
        if (_isWorking)
            _tile.Disappear(_tile.Deactivate);

        _isWorking = false;
    }

    private void OnIdleExit()
    {
        OnVisualZoneActivate();
        _tile.CompleteRotateAround();
        _tile.Appear();
    }

    private void OnVisualZoneActivate()
    {
        _isWorking = true;
        _tile.Activate();
    }

    private void OnVisualZoneDeactivate()
    {
        _isWorking = false;
        _tile.Deactivate();
    }

    private void OnVisualZoneDemonstrate()
    {
        _tile.Activate();
        _tile.Demonstrate(OnDemonstrated);
    }

    private void OnDemonstrated()
    {
        if (_isWorking)
            _tile.Appear();
        else
            _tile.Deactivate();
    }
}
