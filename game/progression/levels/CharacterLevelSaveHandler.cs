/*
 * Holds no copy of the progress: reads and changes go straight to the save data. The level
 * controller calls AddPerk before NextLevel, so a saved perk for the level above the current one
 * marks a rise that was interrupted.
 */
namespace Game.Core;

/// <summary>Remembers the character's level, experience and perks. Each change is saved before the call returns.</summary>
public sealed class CharacterLevelSaveHandler(ISaveLoadSystem saveLoadSystem)
{
    public int CurrentLevel => Data.CurrentLevel;

    public int CurrentExperience => Data.CurrentExperience;

    /// <summary>In the order in which the perks were chosen.</summary>
    public List<LevelPerkSaveBundle> LevelPerkSaveBundles => Data.LevelPerkSaveBundles;

    public bool IsAnyReseted => LevelPerkSaveBundles.Exists(static bundle => bundle.IsPerkReseted);

    private CharacterLevelSaveData Data => saveLoadSystem.Data.CharacterLevelSaveData;

    public LevelPerkSaveBundle? PerkSavesBy(int level) => Data.PerkSaveBundleBy(level);

    public void AddExperience(int value)
    {
        Data.CurrentExperience += value;
        saveLoadSystem.Save();
    }

    public void NextLevel(int experienceExcess)
    {
        // Overwrites the total instead of subtracting from it, so the caller works out the rest
        // first: 130 gathered for a target of 100 leaves 30.
        Data.CurrentExperience = experienceExcess;
        Data.CurrentLevel++;
        saveLoadSystem.Save();
    }

    public void AddPerk(int level, Perk perk)
    {
        Data.AddPerkSaveBundle(new LevelPerkSaveBundle(level, perk.ID));
        saveLoadSystem.Save();
    }

    public void SwitchPerk(VirtualCharacterLevel level, Perk perk)
    {
        // A level without a saved perk is left alone, and nothing is written.
        if (PerkSavesBy(level.Level) is not { } bundle)
            return;

        bundle.SetPerkID(perk.ID);
        saveLoadSystem.Save();
    }

    public void ResetPerks()
    {
        // The bundles stay in the list, so SwitchPerk can still find them by level.
        foreach (var bundle in LevelPerkSaveBundles)
            bundle.ResetPerk();

        saveLoadSystem.Save();
    }
}
