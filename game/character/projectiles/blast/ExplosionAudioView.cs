/*
 * Turns the model's landing and explosion events into sounds from two packs, played through one
 * source.
 */
namespace Game.Entity;

public sealed class ExplosionAudioView : BlastView
{
    [Authored, FillsItself] private readonly AudioSource _audioSource = null!;
    [Authored] private readonly SoundPackData? _hit;
    [Authored] private readonly SoundPackData _explosion = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnTrajectoryCompleted += OnTrajectoryCompleted;
        Model.OnExplosion += OnExplosion;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnTrajectoryCompleted -= OnTrajectoryCompleted;
        Model.OnExplosion -= OnExplosion;
    }

    /// <summary>
    /// Without a landing pack this is silent. With no cooldown the controller, subscribed earlier,
    /// raises the explosion inside this same event, so that sound is asked for first.
    /// </summary>
    private void OnTrajectoryCompleted() => _hit?.PlayAny(_audioSource);

    private void OnExplosion() => _explosion.PlayAny(_audioSource);
}
