namespace Game.Entity;

/// <summary>Plays a sound for each shot, or once at the start of an attack.</summary>
public sealed class AudioAttackTurretView : BaseAudioTurretView
{
    [Authored] private readonly SoundPackData _attackSound = null!;
    [Authored] private readonly AudioStart _audioStart;

    public enum AudioStart { OnAttack, OnAttackStart }

    public override void OnSubscribeEvents()
    {
        if (_audioStart == AudioStart.OnAttack)
            Model.OnAttacked += Play;
        else if (_audioStart == AudioStart.OnAttackStart)
            Model.OnAttackStart += Play;
    }

    private void Play() => PlayOnce(_attackSound);
}
