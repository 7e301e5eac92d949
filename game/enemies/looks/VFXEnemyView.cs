/*
 * Turns the model's effect and damage events into particles: flames and frost run from a start
 * event to a stop event, while blood is a single burst.
 */
namespace Game.Entity;

/// <summary>Plays flames and frost while the enemy burns or is frozen, and drops of blood at every hit.</summary>
public sealed class VFXEnemyView : GeneralEnemyView
{
    private const int _bloodDropsCount = 3;

    [Authored] private readonly ParticleSystem _burningFX = null!;
    [Authored] private readonly ParticleSystem _freezingFX = null!;
    [Authored] private readonly ParticleSystem _bloodDrops = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnStartEffectFX += OnStartEffectFX;
        Model.OnStopEffectFX += OnStopEffectFX;
        Model.OnDamaged += OnDamaged;
    }

    private void OnStartEffectFX(EffectFX effect)
    {
        if (effect == EffectFX.Freeze)
            _freezingFX.Play();
        else if (effect == EffectFX.Burn)
            _burningFX.Play();
    }

    private void OnStopEffectFX(EffectFX effect)
    {
        // Two separate tests, since All must pass both: Freeze stops the frost and leaves the
        // flames, All stops both.
        if (effect is EffectFX.All or EffectFX.Freeze)
            _freezingFX.Stop();

        if (effect is EffectFX.All or EffectFX.Burn)
            _burningFX.Stop();
    }

    /// <summary>
    /// Emitting adds drops to those still in flight, so quick hits overlap.
    /// </summary>
    private void OnDamaged() => _bloodDrops.Emit(_bloodDropsCount);
}
