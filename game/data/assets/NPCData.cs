namespace Game.Data;

/// <summary>A companion: who he is, what he says when he is rescued, and how he gets better.</summary>
public sealed class NPCData : Asset, IChecked
{
    [Authored] private readonly List<Replica> _rescueDialogue = [];

    /// <summary>Saved games know him by this number. Never change it.</summary>
    [Authored]
    public int ID { get; private set; }

    [Authored]
    public Sprite Icon { get; private set; } = null!;

    public List<Replica> Dialogue => _rescueDialogue;

    /// <summary>His levels, from the first.</summary>
    [Authored]
    public List<NPCUpgradeData> Upgrades { get; private set; } = [];

    /// <summary>The values of a level; beyond the last one, the last again.</summary>
    public NPCUpgradeData GetUpgradeData(int level) => Upgrades[Math.Clamp(level - 1, 0, Upgrades.Count - 1)];

    void IChecked.Check(ContentCheck check) => check.That(Upgrades.Count > 0, nameof(Upgrades), "has to list at least one level.");
}

/// <summary>A line of a conversation.</summary>
/// <param name="IsNPCSay">He says it; otherwise the player's character does.</param>
/// <param name="Content">Shown if there is no localised text.</param>
public readonly record struct Replica(bool IsNPCSay, string? Content, LocalizationTextSetter? LocalizationText)
{
    public LocalizationTextSetter GetText() =>
        LocalizationText is { LocalizationObject: not null } localised ? localised : new EmptyLocalizationTextSetter(Content ?? "");
}

/// <summary>A level of a companion.</summary>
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

/// <summary>New values of a companion's level, as the remote configuration sends them.</summary>
public sealed class NPCJsonRemoteFormat(int health, int damage, TimeDuration recoveryTimer)
{
    private readonly int _health = health;
    private readonly int _damage = damage;
    private readonly TimeDuration _recoveryTimer = recoveryTimer;

    public int Health => _health;

    public int Damage => _damage;

    public TimeDuration RecoveryTimer => _recoveryTimer;
}
