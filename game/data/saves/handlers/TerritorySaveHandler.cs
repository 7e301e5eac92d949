namespace Game;

public static class TerritorySaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    public static int TerritoryIndex => Territory.TerritoryIndex;

    public static int WaveIndex => Territory.WaveIndex;

    private static TerritorySaveData Territory => SaveHandlers.IsRaid ? _saveLoadSystem.RaidData.Territory : _saveLoadSystem.Data.Territory;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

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
