/*
 * Holds the character's level, experience and chosen perks; SaveData.CleanProgress replaces it,
 * while a change of location leaves it alone.
 */
namespace SaveLoadSystem;

[Serializable]
public sealed class CharacterLevelSaveData
{
    private readonly List<LevelPerkSaveBundle> _levelPerkSaveBundles = [];
    private int _currentLevel = 1;
    private int _currentExperience;

    public List<LevelPerkSaveBundle> LevelPerkSaveBundles => _levelPerkSaveBundles;

    public int CurrentLevel
    {
        get => _currentLevel;
        set => _currentLevel = value;
    }

    /// <summary>Gathered towards the next level.</summary>
    public int CurrentExperience
    {
        get => _currentExperience;
        set => _currentExperience = value;
    }

    public void AddPerkSaveBundle(LevelPerkSaveBundle bundle) => _levelPerkSaveBundles.Add(bundle);

    /// <summary>
    /// Gives the first match, or null if the level has no bundle. Adding doesn't check for
    /// duplicates, so a second bundle for the same level would stay hidden behind the first.
    /// </summary>
    public LevelPerkSaveBundle? PerkSaveBundleBy(int level) => _levelPerkSaveBundles.Find(bundle => bundle.Level == level);
}
