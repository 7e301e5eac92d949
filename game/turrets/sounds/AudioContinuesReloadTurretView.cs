namespace Game.Entity;

/// <summary>Loops a sound while the turret reloads.</summary>
public sealed class AudioContinuesReloadTurretView : BaseAudioTurretView
{
    [Authored] private readonly AudioClip _reloadSound = null!;

    /// <summary>Ends the loop, if there is one.</summary>
    [Authored] private readonly SoundPackData? _readySound;

    public override void OnSubscribeEvents()
    {
        Model.OnReloadStart += () => Loop(_reloadSound);
        Model.OnReloadCompleted += OnReloadCompleted;
    }

    private void OnReloadCompleted()
    {
        Silence();

        if (_readySound is not null)
            PlayOnce(_readySound);
    }
}
