namespace Game.Entity;

/// <summary>A visible effect on an enemy, started and ended together with what causes it.</summary>
public enum EffectFX { None, All, Burn, Freeze }

/// <summary>An enemy as weapons see it: they aim at it, hit it, push it and slow it down.</summary>
public interface IEnemyDamageable : IDamagable
{
    /// <summary>The enemy has died, or was removed.</summary>
    event Action<IEnemyDamageable>? OnEnemyKilled;

    AimTargetPoint? GetTargetPoint();

    BoostHandler GetBoost();

    /// <summary>The player aims at this enemy, which shows its mark.</summary>
    void SetAsTarget();

    /// <summary>This enemy is the nearest one that the player could aim at.</summary>
    void Noticed();

    void LostAsTarget();

    /// <summary>Makes it flinch.</summary>
    void Push(Vector3 direction);

    void PushToDirection(Vector3 direction);

    void SinglePushToDirection(Vector3 direction);

    /// <summary>Makes the enemy give up the character that it hunts and go back to its path.</summary>
    void AttackRelease();

    /// <param name="damagePerDuration">Seconds between two bites of the flames.</param>
    void BurningEffect(float effectDuration, float damagePerDuration, int damage);

    void StopBurning();

    void StartSlowDownEffect(float duration, float speedCoef, EffectFX effect);

    /// <summary>Slows it down until <see cref="StopSlowDownEffect"/>.</summary>
    void StartSlowDownEffect(float speedCoef, EffectFX effect);

    void StopSlowDownEffect(EffectFX effect);
}
