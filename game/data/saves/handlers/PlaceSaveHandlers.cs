/*
 * Three handlers keep lootables, picked-up ids and the territory with its wave. Each has a private
 * property that asks LevelSMController.IsRaid at every access and returns the part of RaidData or
 * of Data that fits, so the public methods needn't know about raids. Changes end in SavePlace.
 * Since nothing is cached, a switch of IsRaid takes effect with the next call, and each handler
 * needs its own Initialize before that.
 */
using System.Diagnostics.CodeAnalysis;

namespace Game;

// Each of these remembers what has changed in the place where the player is. During a raid they use the raid's tree.

public static class LootablesSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    private static Dictionary<uint, LootablesSaveData> Lootables =>
        (LevelSMController.IsRaid ? _saveLoadSystem.RaidData.Lootables : _saveLoadSystem.Data.Lootables).SavedLootables;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    public static bool TryGetSaveDataBy(uint id, [NotNullWhen(true)] out LootablesSaveData? saveData) => Lootables.TryGetValue(id, out saveData);

    public static void Save(LootablesSaveData saveData)
    {
        // The first save of an ID keeps the object passed in; later ones copy only Health into it,
        // so other changed values are not taken over.
        Lootables.TryAdd(saveData.ID, saveData);
        Lootables[saveData.ID].Health = saveData.Health;
        _saveLoadSystem.SavePlace();
    }
}

public static class PickUpSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    private static HashSet<uint> IDs => (LevelSMController.IsRaid ? _saveLoadSystem.RaidData.PickUp : _saveLoadSystem.Data.PickUp).IDs;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    public static void AddID(uint id)
    {
        // The set holds an id once, however often it is added.
        IDs.Add(id);
        _saveLoadSystem.SavePlace();
    }

    public static bool IsContains(uint id) => IDs.Contains(id);
}

public static class TerritorySaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    public static int TerritoryIndex => Territory.TerritoryIndex;

    public static int WaveIndex => Territory.WaveIndex;

    /// <summary>
    /// Read again for each access, so IsRaid must not change between reading an index and saving
    /// it.
    /// </summary>
    private static TerritorySaveData Territory => LevelSMController.IsRaid ? _saveLoadSystem.RaidData.Territory : _saveLoadSystem.Data.Territory;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    /// <summary>
    /// Keeps the wave: with territory 2 and wave 4 saved, SaveTerritory(3) leaves 3 and 4. To begin
    /// a territory at another wave, call Save with both.
    /// </summary>
    public static void SaveTerritory(int index) => Save(index, WaveIndex);

    public static void SaveWave(int index) => Save(TerritoryIndex, index);

    /// <summary>Saves both at once: a crash in between would leave a new territory with the waves of the old one.</summary>
    public static void Save(int territoryIndex, int waveIndex)
    {
        Territory.TerritoryIndex = territoryIndex;
        Territory.WaveIndex = waveIndex;
        _saveLoadSystem.SavePlace();
    }
}
