/*
 * Plays a sound from the pack when the bullet touches an enemy or a wall, staying subscribed
 * between shots.
 */
namespace Game.Entity;

public sealed class ContactAudioBulletView : ContactBulletView
{
    [Authored, FillsItself] private readonly AudioSource _audioSource = null!;
    [Authored] private readonly SoundPackData _sounds = null!;

    public override void OnInitializing() => Model.OnTriggered += OnTriggered;

    private void OnTriggered() => _sounds.PlayAny(_audioSource);
}
