namespace Game.Data;

/// <summary>How the character gets from level to level.</summary>
[NotBelow0]
public sealed class CharacterLevelSystemSettings : Asset, IChecked
{
    /// <summary>The preset levels in their order, from the second: the character begins at the first.</summary>
    [Authored]
    public List<CharacterLevel> CharacterLevels { get; private set; } = [];

    /// <summary>The levels that follow the presets, over and over again. Without any, the last preset is the maximum level.</summary>
    [Authored]
    public List<CharacterLevel> CharacterLoopLevels { get; private set; } = [];

    [Authored]
    public int FirstLevelExp { get; private set; }

    /// <summary>A repeating level costs this, plus <see cref="Multiplier"/> × level ^ <see cref="Power"/>.</summary>
    [Authored]
    public int BaseExp { get; private set; }

    [Authored]
    public float Multiplier { get; private set; }

    [Authored]
    public float Power { get; private set; }

    [Authored]
    public List<EnemyExperienceReward> EnemyExperienceRewards { get; private set; } = [];

    /// <summary>Read only by <see cref="CalculateWaveSumExperience"/>.</summary>
    [Authored]
    public List<WaveSequenceData> Waves { get; private set; } = [];

    public List<VirtualCharacterLevel> AllCharacterLevels => CharacterLevels.ConvertAll(ToVirtual);

    public int MaxPresetedLevel => CharacterLevels[^1].Level;

    public VirtualCharacterLevel? CharacterLevelBy(int level) =>
        level > MaxPresetedLevel ? GetLoopLevel(level) : FindPreset(level) is { } preset ? ToVirtual(preset) : null;

    public bool IsCharacterLevelExist(int level) => CharacterLoopLevels.Count > 0 || FindPreset(level) is not null;

    public VirtualCharacterLevel? GetLoopLevel(int level) => CharacterLoopLevels is { Count: > 0 } loops
        ? new(level, CalculateLevelExperience(level), loops[(level - CharacterLevels.Count) % loops.Count].Perks)
        : null;

    public int CalculateLevelExperience(int level) => BaseExp + (int)Math.Round(Multiplier * MathF.Pow(level, Power), MidpointRounding.ToEven);

    public int GetEnemyExperienceRewardValue(EnemyType enemyType)
    {
        foreach (var reward in EnemyExperienceRewards)
        {
            if (reward.IsType(enemyType))
                return reward.ExperienceReward;
        }

        return 0;
    }

    /// <summary>Wherever it is offered by now. It may have been chosen at another level.</summary>
    public Perk? PerkBy(int id) => CharacterLevels.Concat(CharacterLoopLevels).SelectMany(level => level.Perks).FirstOrDefault(perk => perk.ID == id);

    /// <summary>For authors: gives the presets the targets that the formula proposes, and logs them to be copied into the file.</summary>
    public void CalculateAllLevelsExperienceCost(Log log)
    {
        foreach (var (index, preset) in CharacterLevels.Index())
        {
            preset.SetExperienceTarget(index == 0 ? FirstLevelExp : CalculateLevelExperience(preset.Level - 1));
            log.Message($"Level {preset.Level} takes {preset.LevelExperienceTarget} experience.");
        }
    }

    /// <summary>For authors: numbers the perks of all presets anew. Games that were saved before lose their choices.</summary>
    public void SetPerkIDs() => CharacterLevels.ForEach(preset => preset.SetPerksIDs());

    /// <summary>For authors: logs what all <see cref="Waves"/> together are worth.</summary>
    public void CalculateWaveSumExperience(Log log)
    {
        var sum = Waves
            .SelectMany(sequence => sequence.WaveCondition.EnemyWaves)
            .SelectMany(wave => wave.EnemyBundle)
            .Sum(bundle => GetEnemyExperienceRewardValue(bundle.Data.Type) * bundle.Count);

        log.Message($"All waves bring {sum} experience.");
    }

    void IChecked.Check(ContentCheck check)
    {
        check.That(CharacterLevels.Count > 0 && CharacterLevels.Select(level => level.Level).SequenceEqual(Enumerable.Range(2, CharacterLevels.Count)),
            nameof(CharacterLevels), "have to count up from 2 without a gap, or the game never goes on after the level that is missing.");

        foreach (var free in CharacterLevels.Where(level => level.LevelExperienceTarget == 0))
            check.Report(free, nameof(free.LevelExperienceTarget), "has to be above 0, or the level comes along with the one before.");

        check.That(CharacterLoopLevels.Count == 0 || CalculateLevelExperience(1) > 0, nameof(BaseExp), "has to be above 0, or there is no end of levels.");
    }

    private static VirtualCharacterLevel ToVirtual(CharacterLevel preset) => new(preset.Level, preset.LevelExperienceTarget, preset.Perks);

    private CharacterLevel? FindPreset(int level) => CharacterLevels.Find(preset => preset.Level == level);
}

[NotBelow0]
public readonly record struct EnemyExperienceReward(EnemyType EnemyType, int ExperienceReward)
{
    public bool IsType(EnemyType type) => type == EnemyType;
}
