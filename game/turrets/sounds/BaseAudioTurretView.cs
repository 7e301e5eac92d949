namespace Game.Entity;

/// <summary>Plays a turret's sounds on one source. A new sound replaces the one before.</summary>
public abstract class BaseAudioTurretView : GeneralTurretView
{
    /// <summary>Seconds in which a loop comes and goes. Without them it would stutter from one target to the next.</summary>
    private const float LoopFade = 0.15f;

    [Authored] private readonly AudioSource _audioSource = null!;

    protected void PlayOnce(SoundPackData sounds)
    {
        (_audioSource.Loops, _audioSource.Fade) = (false, 0);
        sounds.PlayAny(_audioSource);
    }

    protected void Loop(AudioClip clip)
    {
        (_audioSource.Clip, _audioSource.Loops, _audioSource.Fade) = (clip, true, LoopFade);
        _audioSource.Play();
    }

    protected void Silence() => _audioSource.Stop();
}
