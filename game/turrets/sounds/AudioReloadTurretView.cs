namespace Game.Entity;

/// <summary>Plays a sound at each mark of the reload animation.</summary>
public sealed class AudioReloadTurretView : BaseAudioTurretView
{
    [Authored] private readonly SoundPackData _reloadSound = null!;
    [Authored, FillsItself] private readonly TurretAnimationEventsAggregator _eventAggregator = null!;

    public override void OnSubscribeEvents() => _eventAggregator.OnReloadStep += () => PlayOnce(_reloadSound);
}
