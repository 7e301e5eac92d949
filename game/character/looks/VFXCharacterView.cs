/*
 * Plays particle effects as the model's events tell it. Each of the two boosts has an event that
 * starts its effect and one that stops it, while damage and a new level only start theirs. The
 * effects are separate systems, so one doesn't replace another.
 */
namespace Game.Entity;

/// <summary>Sparks when he is hurt or boosted, and when he reaches a new level.</summary>
public sealed class VFXCharacterView : CharacterView
{
    [Authored] private readonly ParticleSystem _damageFX = null!;
    [Authored] private readonly ParticleSystem _boostFX = null!;
    [Authored] private readonly ParticleSystem _toolBoostFX = null!;
    [Authored] private readonly ParticleSystem _levelUp = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnDamaged += OnDamaged;
        Model.OnBoostActivate += _boostFX.Play;
        Model.OnBoostDeactivate += OnBoostDeactivate;
        Model.OnBoostToolStart += _toolBoostFX.Play;
        Model.OnBoostToolComplete += OnBoostToolComplete;
        Model.OnLevelUp += _levelUp.Play;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnDamaged -= OnDamaged;
        // Has to name the same method of the same effect as the subscription, or the handler would
        // stay on the model.
        Model.OnBoostActivate -= _boostFX.Play;
        Model.OnBoostDeactivate -= OnBoostDeactivate;
        Model.OnBoostToolStart -= _toolBoostFX.Play;
        Model.OnBoostToolComplete -= OnBoostToolComplete;
        Model.OnLevelUp -= _levelUp.Play;
    }

    /// <summary>
    /// Takes the health numbers only to fit the event; the sparks are the same for a small loss and
    /// a great one.
    /// </summary>
    private void OnDamaged(int health, int maxHealth) => _damageFX.Play();

    private void OnBoostDeactivate() => _boostFX.Stop();

    private void OnBoostToolComplete() => _toolBoostFX.Stop();
}
