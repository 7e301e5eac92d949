namespace Game.MiniGame;

/// <summary>Keeps the health of an enemy or a barrel. What is authored becomes the maximum.</summary>
public abstract class BaseStatsHolder : Component
{
    [Authored]
    public float Health { get; set; }

    public float MaxHealth { get; private set; }

    [Inject]
    public void Construct() => MaxHealth = Health;
}

public sealed class EnemyStatsHolder : BaseStatsHolder, IChecked
{
    void IChecked.Check(ContentCheck check) => check.IsAbove0(Health, "nobody can kill it, and the flight never ends");
}

public sealed class ExplosionBarrelStatsHolder : BaseStatsHolder
{
    [Authored]
    public float ExplosionDamage { get; private set; }

    /// <summary>Newtons.</summary>
    [Authored]
    public float ExplosionForce { get; private set; }

    /// <summary>Seconds from the last hit to the blast.</summary>
    [Authored]
    public float ExplosionDelay { get; private set; } = 0.1f;
}
