/*
 * Keeps the ids of pick-ups in a set, the raid's during a raid and the main one otherwise.
 */
namespace Game;

public static class PickUpSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    private static HashSet<uint> IDs => (SaveHandlers.IsRaid ? _saveLoadSystem.RaidData.PickUp : _saveLoadSystem.Data.PickUp).IDs;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    public static void AddID(uint id)
    {
        // Adding a known id changes nothing in the set, but still saves.
        IDs.Add(id);
        _saveLoadSystem.SavePlace();
    }

    public static bool IsContains(uint id) => IDs.Contains(id);
}
