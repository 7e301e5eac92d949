using Brimvale.Features.AutoSaver;

namespace Game;

/// <summary>
/// The save handlers are the game's only way to change what is saved, one for each branch of the tree. Each change is
/// saved before the call returns.
/// </summary>
internal static class SaveHandlers
{
    /// <summary>Makes all of them forget their store and their listeners.</summary>
    public static void Reset()
    {
        GeneralSaveHandler.Reset();
        PurchasesSaveHandler.Initialize(NoSaveStore.Instance);
        ResourcesSaveHandler.Initialize(NoSaveStore.Instance);
        CraftSaveHandler.Initialize(NoSaveStore.Instance);
        TurretSaveHandler.Initialize(NoSaveStore.Instance);
        TerritorySaveHandler.Initialize(NoSaveStore.Instance);
        MotoSaveHandler.Initialize(NoSaveStore.Instance);
        LootablesSaveHandler.Initialize(NoSaveStore.Instance);
        PickUpSaveHandler.Initialize(NoSaveStore.Instance);
        RepairableSaveHandler.Initialize(NoSaveStore.Instance);
        ObserversSaveHandler.Initialize(NoSaveStore.Instance);
        SettingsSaveHandler.Reset();
        CharacterSaveHandler.Reset();
        TaskSaveHandler.Reset();
        TutorialSaveHandler.Init(NoSaveStore.Instance);
        SaveLoadSystemAutoSaver.Reset();
        LevelSMController.IsRaid = false;
    }

    /// <summary>Saves the tree that the present place belongs to.</summary>
    public static void SavePlace(this ISaveLoadSystem store)
    {
        if (LevelSMController.IsRaid)
            store.SaveRaids();
        else
            store.Save();
    }
}
