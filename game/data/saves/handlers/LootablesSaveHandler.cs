/*
 * Keeps the health of lootables by ID, in the raid's data during a raid and otherwise in the main
 * data. The choice is made anew at each access.
 */
using System.Diagnostics.CodeAnalysis;

namespace Game;

public static class LootablesSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    private static Dictionary<uint, LootablesSaveData> Lootables =>
        (SaveHandlers.IsRaid ? _saveLoadSystem.RaidData.Lootables : _saveLoadSystem.Data.Lootables).SavedLootables;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    public static bool TryGetSaveDataBy(uint id, [NotNullWhen(true)] out LootablesSaveData? saveData) => Lootables.TryGetValue(id, out saveData);

    public static void Save(LootablesSaveData saveData)
    {
        // TryAdd leaves a known entry in place, so only its health is then updated; a new one is
        // stored as the caller's own object.
        Lootables.TryAdd(saveData.ID, saveData);
        Lootables[saveData.ID].Health = saveData.Health;
        _saveLoadSystem.SavePlace();
    }
}
