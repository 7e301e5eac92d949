namespace Game.Config;

/// <summary>
/// How the game feels: everything that a designer tunes, apart from prices and strengths, which belong to the assets of
/// each thing. Read a value at the moment of use, as in <c>GameConfig.Instance.Character.Motion.MotionSpeed</c>.
/// </summary>
[Authored]
public sealed class GameConfig : SingletonScriptableObject<GameConfig>
{
    public GeneralConfig General { get; set; } = null!;
    public InputConfig Input { get; set; } = null!;
    public CharacterConfig Character { get; set; } = null!;
    public CameraConfig Camera { get; set; } = null!;
    public EnemyConfig Enemy { get; set; } = null!;
    public DamagableObjectsConfig DamagableObjects { get; set; } = null!;
    public UIConfig UI { get; set; } = null!;
    public PowerUpConfig PowerUp { get; set; } = null!;
    public BuyingConfig Buying { get; set; } = null!;
    public TurretConfig Turret { get; set; } = null!;
    public TaskConfig Task { get; set; } = null!;
    public WayPointerConfig WayPointer { get; set; } = null!;
    public LootableObjectConfig LootableObject { get; set; } = null!;
    public ResourcesDataConfig ResourceData { get; set; } = null!;
    public ToolConfig Tool { get; set; } = null!;
    public WeaponConfig Weapon { get; set; } = null!;
    public UITweensConfig UITweens { get; set; } = null!;
    public RepairableConfig Repairable { get; set; } = null!;
    public BuildingConfig Building { get; set; } = null!;
    public TerritoryConfig Territory { get; set; } = null!;
    public WorkshopConfig Workshop { get; set; } = null!;
    public MotorbikeConfig Motorbike { get; set; } = null!;
    public SoundsConfig Sounds { get; set; } = null!;
    public JsonRemotesConfig JsonRemotes { get; set; } = null!;
    public OtherConfig Other { get; set; } = null!;
}
