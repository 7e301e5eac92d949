namespace Raids;

/// <summary>Remembers which raid was begun last, so that the next one can follow it.</summary>
public static class RaidSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = Game.NoSaveStore.Instance;

    /// <summary>Empty before the first raid.</summary>
    public static string LastRaidUniqueID => _saveLoadSystem.Data.Raids.lastRaidUniqueID;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    /// <summary>Every raid begins with its first task.</summary>
    public static void RaidStarted(RaidData raidData)
    {
        _saveLoadSystem.Data.Raids.lastRaidUniqueID = raidData.RaidUniqueID;
        (_saveLoadSystem.Data.Task.RaidTaskIndex, _saveLoadSystem.Data.Task.RaidTaskProgress) = (0, 0);
        _saveLoadSystem.Save();
    }
}
