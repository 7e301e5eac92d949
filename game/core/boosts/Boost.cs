namespace Game.Entity;

public enum BoostType { Recovery, DamageReceive, Damage, ShootingSpeed }

/// <summary>Multiplies the health that the character regains with each step of recovery.</summary>
public sealed class RecoveryBoost(float coef) : Boost(BoostType.Recovery, coef);

/// <summary>Multiplies the damage that an enemy takes from all but hand weapons.</summary>
public sealed class DamageReceiveBoost(float coef) : Boost(BoostType.DamageReceive, coef);

/// <summary>Multiplies the damage of the character's shots.</summary>
public sealed class DamageBoost(float coef) : Boost(BoostType.Damage, coef);

/// <summary>The pause between the character's shots: below 1, it shoots faster.</summary>
public sealed class ShootingSpeedBoost(float coef) : Boost(BoostType.ShootingSpeed, coef);

public abstract class Boost(BoostType type, float coef) : IBoost
{
    BoostType IBoost.GetType() => type;

    public float Apply(float value) => coef * value;
}
