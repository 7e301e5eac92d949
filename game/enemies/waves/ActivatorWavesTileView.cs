namespace Game.Entity;

/// <summary>Shows the tile while a wave may be started.</summary>
public sealed class ActivatorWavesTileView : WavesTileView
{
    [Authored, FillsItself] private readonly Activator _activator = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnActivate += _activator.Activate;
        Model.OnDeactivate += _activator.Deactivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnActivate -= _activator.Activate;
        Model.OnDeactivate -= _activator.Deactivate;
    }
}

/// <summary>The part of the tile that comes and goes.</summary>
public sealed class Activator : Switchable;
