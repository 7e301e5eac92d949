namespace Game.Data;

/// <summary>A companion: who he is, what he says when he is rescued, and how he gets better.</summary>
public sealed class NPCData : Asset, IChecked
{
    [Authored] private readonly List<Replica> _rescueDialogue = [];

    /// <summary>Saved games know the person by this number. Never change it.</summary>
    [Authored]
    public int ID { get; private set; }

    [Authored]
    public Sprite Icon { get; private set; } = null!;

    public List<Replica> Dialogue => _rescueDialogue;

    /// <summary>What the person can do at each level, from the first.</summary>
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
