/*
 * Records ids in the main save data and tells whether one is there; both need Initialize first,
 * and AddID saves at once.
 */
namespace Game;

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
