namespace Game.Core;

/// <summary>The character's level and experience, and the perk that the player has chosen at each level.</summary>
public interface ICharacterLevelSystem
{
    /// <summary>Carries the amount that was credited.</summary>
    event Action<int>? OnExperienceAdded;

    /// <summary>Carries <see cref="CurrentExperience"/> and <see cref="TargetExperience"/>.</summary>
    event Action<int, int>? OnExperienceUpdated;

    /// <summary>The game has stopped for the choice of a perk. Carries the level that is being reached.</summary>
    event Action<VirtualCharacterLevel>? OnLevelUp;

    /// <summary>The listener calls back when it has shown the choice. Only then the game goes on and the level rises.</summary>
    event Action<Perk, Action>? OnPerkChoosen;

    /// <summary>The level has risen, and there is a further one.</summary>
    event Action? OnNextLevel;

    /// <summary>The level has risen, and there is no further one.</summary>
    event Action? OnMaxLevel;

    /// <summary>The preset levels, without those that repeat.</summary>
    List<VirtualCharacterLevel> AllCharacterLevels { get; }

    /// <summary>Null at the first level, which offers no perks.</summary>
    VirtualCharacterLevel? CurrentVirtualLevel { get; }

    int CurrentLevel { get; }

    int NextLevel { get; }

    /// <summary>Gathered towards the next level.</summary>
    int CurrentExperience { get; }

    /// <summary>What the next level asks for; 0 at the maximum level.</summary>
    int TargetExperience { get; }

    bool IsMaxLevel { get; }

    bool IsAnyPerkReseted { get; }

    IPerkBonusProvider PerkBonusProvider { get; }

    /// <summary>The preset levels, then the repeating ones up to nine above the character's.</summary>
    List<VirtualCharacterLevel> AllVirtualLevels();

    /// <summary>A perk that was chosen there keeps its place, even if other players now find it at another level.</summary>
    VirtualCharacterLevel? GetVirtualLevel(int level);

    /// <summary>The perks that count. One that was reset counts until another is chosen in its place.</summary>
    List<Perk> AllSelectedPerks();

    int AllNoneResetedPerksCount();

    /// <summary>Drops orbs that are worth the amount, raised by the perks.</summary>
    void SpawnExperience(int experienceValue, Vector3 worldPosition);

    /// <summary>Drops what a killed enemy is worth.</summary>
    void SpawnExperience(EnemyType enemyType, Vector3 worldPosition);

    void AddExperience(int value);

    /// <summary>Stops the game and offers the perks of the next level.</summary>
    void LevelUp();

    /// <summary>Answers <see cref="OnLevelUp"/>.</summary>
    void ChoosePerk(Perk perk);

    LevelPerkSaveBundle? PerkBy(int level);

    /// <summary>Replaces the perk of a level that was reached. The caller charges the price.</summary>
    void SwitchSkills(VirtualCharacterLevel level, Perk perk);

    /// <summary>Lets the player choose all perks again. The caller charges the price.</summary>
    void ResetSkills();

    /// <summary>Has an answer only while <see cref="IsAnyPerkReseted"/>.</summary>
    int FirstResetedLevel();
}
