/*
 * Keeps, for each id, the list of resources still left, in the main save data. UpdateProgression
 * replaces the whole list and saves; TryGetProgression returns the saved list itself, not a copy.
 */
using System.Diagnostics.CodeAnalysis;

namespace Game;

public static class RepairableSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    public static void UpdateProgression(uint id, List<ResourceLeftSaveData> saveData)
    {
        // The new list keeps the caller's later additions and removals out.
        _saveLoadSystem.Data.Repairable.RepairableProgression[id] = [.. saveData];
        _saveLoadSystem.Save();
    }

    public static bool TryGetProgression(uint id, [NotNullWhen(true)] out List<ResourceLeftSaveData>? saveData) =>
        _saveLoadSystem.Data.Repairable.RepairableProgression.TryGetValue(id, out saveData);
}
