namespace SaveLoadSystem;

/// <summary>
/// Keeps all that outlives the program. Change the records in place, then save: each save writes the whole tree before
/// it returns. Don't hold on to a part of a tree, because it may be replaced by a new one.
/// </summary>
public interface ISaveLoadSystem
{
    SaveData Data { get; }

    RaidSaveData RaidData { get; }

    /// <summary>The last save could not be written, or a file can't be replaced.</summary>
    bool IsSavingFailed { get; }

    /// <summary>Loads both trees. Comes before everything else.</summary>
    void Initialize();

    /// <summary>Never throws: if nothing can be written, the change stays in memory and the next save brings it along.</summary>
    void Save();

    void SaveRaids();

    /// <summary>
    /// Runs a change of several steps, and writes both trees and the preferences together when it ends, so that a game that is
    /// killed meanwhile keeps all of it or none.
    /// </summary>
    void InOneWrite(Action change);

    /// <summary>Starts the main tree anew.</summary>
    void Delete();

    void DeleteRaids();

    /// <summary>Forgets the place that the player leaves for good.</summary>
    void CleanLocationData();

    void CleanRaidData();
}
