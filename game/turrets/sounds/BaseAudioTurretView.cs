namespace Game.Entity;

/// <summary>Plays a turret's sounds on one source. A new sound replaces the one before.</summary>
public abstract class BaseAudioTurretView : GeneralTurretView
{
    [Authored] private readonly AudioSource _audioSource = null!;

    protected void PlayOnce(SoundPackData sounds)
    {
        _audioSource.Loops = false;
        sounds.PlayAny(_audioSource);
    }

    protected void Loop(AudioClip clip)
    {
        (_audioSource.Clip, _audioSource.Loops) = (clip, true);
        _audioSource.Play();
    }

    protected void Silence() => _audioSource.Stop();
}
