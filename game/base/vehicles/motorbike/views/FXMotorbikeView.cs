/*
 * Plays the motorbike's particle effects as the model's events ask for them. Each blow takes a hit
 * effect from the shared pool, while the explosion, the broken look and the riding smoke are its
 * own. The explosion and broken effects start together and last until OnRestore.
 */
namespace Game.Entity;

public sealed class FXMotorbikeView : MotorbikeView
{
    [Authored] private readonly ParticleSystem _ridingSmoke = null!;
    [Authored] private readonly ParticleSystem _explosion = null!;
    [Authored] private readonly List<ParticleSystem> _brokenFXs = [];
    [Inject] private readonly FXPoolProvider _fxProvider = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnDamaged += OnDamaged;
        Model.OnExplosion += OnExplosion;
        Model.OnRestore += OnRestore;
        Model.OnMotionStart += OnMotionStart;
        Model.OnMotionStop += OnMotionStop;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnDamaged -= OnDamaged;
        Model.OnExplosion -= OnExplosion;
        Model.OnRestore -= OnRestore;
        Model.OnMotionStart -= OnMotionStart;
        Model.OnMotionStop -= OnMotionStop;
    }

    private void OnDamaged()
    {
        // If the provider has no hit effect to give, the blow just goes without one.
        if (!_fxProvider.TryGetFXSystem(FXType.Hit, out var hit))
            return;

        hit.Object.SetActive(true);
        hit.Transform.Position = Transform.Position;
        hit.Play();
    }

    private void OnExplosion()
    {
        _explosion.Play();

        foreach (var effect in _brokenFXs)
            effect.Play();
    }

    private void OnRestore(bool isReview)
    {
        // Clearing also removes particles already in the air, so a restored vehicle shows no trace
        // of the wreck.
        _explosion.Stop(clear: true);

        foreach (var effect in _brokenFXs)
            effect.Stop(clear: true);
    }

    private void OnMotionStart() => _ridingSmoke.Play();

    /// <summary>
    /// Comes as the vehicle begins to slow down, not when it rests. Without clear, the smoke
    /// already out isn't asked to vanish.
    /// </summary>
    private void OnMotionStop() => _ridingSmoke.Stop();
}
