namespace SaveLoadSystem;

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
