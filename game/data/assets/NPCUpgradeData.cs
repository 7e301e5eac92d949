namespace Game.Data;

/// <summary>A level of a companion.</summary>
[NotBelow0]
public sealed class NPCUpgradeData : Asset, IChecked
{
    [Authored] private readonly TimeDuration _upgradeTimer;

    /// <summary>Power that he adds to the player's at this level.</summary>
    [Authored]
    public int Power { get; private set; }

    /// <summary>What it costs to train him up to this level.</summary>
    [Authored]
    public List<ResourceCapacity> Resources { get; private set; } = [];

    public TimeSpan UpgradeTimer => _upgradeTimer.ToTimeSpan();

    [Authored]
    public int Damage { get; private set; }

    /// <summary>Seconds from attack to attack.</summary>
    [Authored]
    public float AttackFrequency { get; private set; }

    [Authored]
    public int Health { get; private set; }

    /// <summary>Seconds from one step of healing to the next, between attacks on the base.</summary>
    [Authored]
    public float HealingFrequency { get; private set; }

    [Authored]
    public int HealingValue { get; private set; }

    /// <summary>How long he is away when he has lost all his health.</summary>
    [Authored]
    public TimeDuration RecoveryTimer { get; private set; }

    public TimeSpan RecoveryTime => RecoveryTimer.ToTimeSpan();

    public void SetRemotes(int health, int damage, TimeDuration recoveryTimer) =>
        (Health, Damage, RecoveryTimer) = (health, damage, recoveryTimer);

    void IChecked.Check(ContentCheck check)
    {
        check.IsAbove0(Health, "he is down from the start");
        check.IsAbove0(AttackFrequency, "his attacks never end");
        check.IsAbove0(HealingFrequency, "healing never ends");
    }
}
