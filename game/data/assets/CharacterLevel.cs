namespace Game.Data;

/// <summary>How the character gets from level to level.</summary>
public sealed class CharacterLevelSystemSettings : Asset, IChecked
{
    /// <summary>The levels in their order, from the second: the character begins at the first.</summary>
    [Authored]
    public List<CharacterLevel> CharacterLevels { get; private set; } = [];

    /// <summary>What follows them, over and over again.</summary>
    [Authored]
    public List<CharacterLevel> CharacterLoopLevels { get; private set; } = [];

    [Authored]
    public int FirstLevelExp { get; private set; }

    /// <summary>A level costs this, plus <see cref="Multiplier"/> × level ^ <see cref="Power"/>.</summary>
    [Authored]
    public int BaseExp { get; private set; }

    [Authored]
    public float Multiplier { get; private set; }

    [Authored]
    public float Power { get; private set; }

    [Authored]
    public List<EnemyExperienceReward> EnemyExperienceRewards { get; private set; } = [];

    /// <summary>Experience from the level before to this one.</summary>
    public int GetTarget(int level) => CharacterLevels.Find(listed => listed.Level == level)?.LevelExperienceTarget
        ?? BaseExp + (int)Math.Round(Multiplier * MathF.Pow(level, Power), MidpointRounding.ToEven);

    void IChecked.Check(ContentCheck check) => check.That(
        CharacterLevels.Count > 0 && CharacterLevels.Select(level => level.Level).SequenceEqual(Enumerable.Range(2, CharacterLevels.Count)),
        nameof(CharacterLevels), "have to count up from 2 without a gap, or the game never goes on after the level that is missing.");
}

public readonly record struct EnemyExperienceReward(EnemyType EnemyType, int ExperienceReward)
{
    public bool IsType(EnemyType type) => type == EnemyType;
}

/// <summary>A level of the character, and the perks to choose from when it is reached.</summary>
public sealed class CharacterLevel : Asset, IChecked
{
    [Authored]
    public int Level { get; private set; }

    /// <summary>Experience from the level before to this one.</summary>
    [Authored]
    public int LevelExperienceTarget { get; private set; }

    [Authored]
    public List<Perk> Perks { get; private set; } = [];

    void IChecked.Check(ContentCheck check) =>
        check.That(Perks.Count > 0, nameof(Perks), "has to offer something, or the game stands still when the level is reached.");
}
