namespace Game.Entity;

/// <summary>Loops a sound while a ray or a zone works.</summary>
public sealed class AudioContinuesAttackTurretView : BaseAudioTurretView
{
    [Authored] private readonly AudioClip _attackSound = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnAttackStart += () => Loop(_attackSound);
        Model.OnAttackOver += Silence;
    }
}
