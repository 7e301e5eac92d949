/*
 * Adds healing to the states that derive from it: damage starts the shared recovery, the start of
 * a territory attack stops it, and its end starts it again.
 */
namespace Game.Entity;

/// <summary>Outside of fights he recovers from what hurts him, unless a wave attacks.</summary>
public abstract class BaseNeutralCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseCharacterState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.OnDamaged += OnDamaged;
        model.OnTerritoryAttackStart += StopRecovering;
        model.OnTerritoryAttackComplete += StartRecovering;
    }

    public override void Exit()
    {
        base.Exit();
        model.OnDamaged -= OnDamaged;
        model.OnTerritoryAttackStart -= StopRecovering;
        model.OnTerritoryAttackComplete -= StartRecovering;
    }

    /// <summary>
    /// A hit during healing doesn't restart it, since CharacterRecovery.Start returns while its
    /// routine is set; at zero health it returns as well.
    /// </summary>
    private void OnDamaged(int health, int maxHealth) => StartRecovering();
}
