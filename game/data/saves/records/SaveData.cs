namespace SaveLoadSystem;

/// <summary>All that the game remembers between runs, but for the raid that is going on.</summary>
/// <remarks>
/// Players' saves know this record, and all below it, by the names of classes, fields and properties, private ones too. A renamed
/// one is empty for every player, so never rename any: <c>KeptSaveTests</c> loads old saves and tells what would be lost.
/// </remarks>
[Serializable]
public sealed class SaveData
{
    public GeneralData General { get; set; } = new();
    public ResourcesData Resources { get; set; } = new();
    public ProgressData Progress { get; set; } = new();
    public LootablesData Lootables { get; set; } = new();
    public TutorialData Tutorial { get; set; } = new();
    public TaskSaveData Task { get; set; } = new();
    public ToolSaveData Tool { get; set; } = new();
    public WeaponSaveData Weapon { get; set; } = new();
    public PickUpSaveData PickUp { get; set; } = new();
    public ObserversSaveData Observers { get; set; } = new();
    public RepairableSaveData Repairable { get; set; } = new();
    public CraftSaveData Craft { get; set; } = new();
    public TurretSaveData Turret { get; set; } = new();
    public TerritorySaveData Territory { get; set; } = new();
    public MotoSaveData Moto { get; set; } = new();
    public PurchasesData Purchases { get; set; } = new();
    public RaidsData Raids { get; set; } = new();
    public ShelterData Shelter { get; set; } = new();
    public GameSettingsData GameSettings { get; set; } = new();
    public CharacterLevelSaveData CharacterLevelSaveData { get; set; } = new();

    /// <summary>Clears the records of the location that the player leaves. Wallet, levels and perks stay.</summary>
    public void CleanLocationData()
    {
        General.DefaultCheckPoint();
        Task.SetSceneTranstionTaskIndex();
        Lootables = new();
        PickUp = new();
        Observers = new();
        Repairable = new();
        Turret = new();
        Territory = new();
        Moto = new();
    }

    /// <summary>Starts the game anew. The player keeps what he has bought, and the game as he set it up.</summary>
    public void CleanProgress()
    {
        CleanLocationData();
        General = new();
        Resources = new();
        Progress = new();
        Tutorial = new();
        Task = new();
        Tool = new();
        Weapon = new();
        Craft = new();
        Raids = new();
        Shelter = new();
        CharacterLevelSaveData = new();
    }
}

/// <summary>What has changed in the place of the present raid. It lives beside the home's records, which wait unchanged.</summary>
[Serializable]
public sealed class RaidSaveData
{
    public LootablesData Lootables { get; set; } = new();
    public TurretSaveData Turret { get; set; } = new();
    public TerritorySaveData Territory { get; set; } = new();
    public PickUpSaveData PickUp { get; set; } = new();

    public void CleanProgress()
    {
        Lootables = new();
        Turret = new();
        Territory = new();
        PickUp = new();
    }
}
