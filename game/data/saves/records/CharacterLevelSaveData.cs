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

    public LevelPerkSaveBundle? PerkSaveBundleBy(int level) => _levelPerkSaveBundles.Find(bundle => bundle.Level == level);
}

/// <summary>The perk that the player chose at one level.</summary>
[Serializable]
public sealed class LevelPerkSaveBundle(int level, int perkID)
{
    private readonly int _level = level;
    private int _perkID = perkID;
    private bool _isPerkReseted;

    public int Level => _level;

    public int PerkID => _perkID;

    /// <summary>The player gave the perk back and may choose again.</summary>
    public bool IsPerkReseted => _isPerkReseted;

    public void SetPerkID(int id)
    {
        _perkID = id;
        _isPerkReseted = false;
    }

    public void ResetPerk() => _isPerkReseted = true;
}
