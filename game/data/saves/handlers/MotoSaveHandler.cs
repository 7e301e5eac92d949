/*
 * Counts progress in the save data one step at a time and saves each step; before Initialize the
 * index reads as 0 instead of throwing.
 */
namespace Game;

public static class MotoSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    public static int ProgressIndex => _saveLoadSystem == NoSaveStore.Instance ? 0 : _saveLoadSystem.Data.Moto.ProgressIndex;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    public static void SaveProgress()
    {
        _saveLoadSystem.Data.Moto.ProgressIndex++;
        _saveLoadSystem.Save();
    }
}
