/*
 * Three independent handlers share one pattern: Initialize hands over the store, and each change
 * goes into its Data and is followed by Save. They use Data whether or not a raid runs. Before
 * Initialize, access to Data throws; only the progress index of MotoSaveHandler can be read that
 * early.
 */
using System.Diagnostics.CodeAnalysis;

namespace Game;

// These remember what has changed in the place where the player lives. Raids have nothing of the kind.

public static class ObserversSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    public static void AddID(uint id)
    {
        _saveLoadSystem.Data.Observers.IDs.Add(id);
        _saveLoadSystem.Save();
    }

    public static bool IsContains(uint id) => _saveLoadSystem.Data.Observers.IDs.Contains(id);
}

public static class RepairableSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    public static void UpdateProgression(uint id, List<ResourceLeftSaveData> saveData)
    {
        // Replaces what was saved under this id with a new list, so entries that the caller later
        // adds to or removes from his own don't reach the save data.
        _saveLoadSystem.Data.Repairable.RepairableProgression[id] = [.. saveData];
        _saveLoadSystem.Save();
    }

    public static bool TryGetProgression(uint id, [NotNullWhen(true)] out List<ResourceLeftSaveData>? saveData) =>
        _saveLoadSystem.Data.Repairable.RepairableProgression.TryGetValue(id, out saveData);
}

public static class MotoSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    /// <summary>
    /// Without a store this gives 0, where Data would throw.
    /// </summary>
    public static int ProgressIndex => _saveLoadSystem == NoSaveStore.Instance ? 0 : _saveLoadSystem.Data.Moto.ProgressIndex;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    /// <summary>
    /// Moves on by exactly one step per call, so call it once for each step finished.
    /// </summary>
    public static void SaveProgress()
    {
        _saveLoadSystem.Data.Moto.ProgressIndex++;
        _saveLoadSystem.Save();
    }
}
