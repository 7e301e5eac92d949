using Brimvale.Features.AutoSaver;
using Game.Shelter;
using Raids;

namespace Game;

/// <summary>
/// The save handlers are the game's only way to change what is saved, one for each branch of the tree. Each change is
/// saved before the call returns, except inside <see cref="InOneWrite"/>. The few methods that leave it to another one to save say so.
/// </summary>
public static class SaveHandlers
{
    // CharacterSaveHandler is missing here: PlayerSMController initialises it in each scene.
    private static readonly Action<ISaveLoadSystem>[] Initializers =
    [
        GeneralSaveHandler.Initialize,
        PurchasesSaveHandler.Initialize,
        ResourcesSaveHandler.Initialize,
        CraftSaveHandler.Initialize,
        TurretSaveHandler.Initialize,
        TerritorySaveHandler.Initialize,
        MotoSaveHandler.Initialize,
        LootablesSaveHandler.Initialize,
        PickUpSaveHandler.Initialize,
        RepairableSaveHandler.Initialize,
        ObserversSaveHandler.Initialize,
        SettingsSaveHandler.Initialize,
        RaidSaveHandler.Initialize,
        ShelterSaveHandler.Initialize,
    ];

    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    /// <summary>A raid is going on: pick-ups, turrets, lootables and territories are saved in its own records.</summary>
    public static bool IsRaid { get; internal set; }

    /// <summary>Hands them the store, which must have been initialised.</summary>
    public static void Initialize(ISaveLoadSystem saveLoadSystem)
    {
        _saveLoadSystem = saveLoadSystem;

        foreach (var initialize in Initializers)
            initialize(saveLoadSystem);
    }

    /// <inheritdoc cref="ISaveLoadSystem.InOneWrite"/>
    public static void InOneWrite(Action change) => _saveLoadSystem.InOneWrite(change);

    internal static void Reset()
    {
        SettingsSaveHandler.OnInitialized = null;
        SettingsSaveHandler.OnTapticStatusChanged = null;
        CharacterSaveHandler.OnInitialized = null;
        SaveLoadSystemAutoSaver.Reset();
        IsRaid = false;

        Initialize(NoSaveStore.Instance);
        CharacterSaveHandler.Initialize(NoSaveStore.Instance);
        TutorialSaveHandler.Init(NoSaveStore.Instance);
        TaskSaveHandler.Reset();
    }

    /// <summary>Saves the tree that the present place belongs to.</summary>
    internal static void SavePlace(this ISaveLoadSystem store)
    {
        if (!IsRaid)
        {
            store.Save();
            return;
        }

        store.InOneWrite(() =>
        {
            ResourcesSaveHandler.SaveChangedFlights();
            store.SaveRaids();
        });
    }
}
