/*
 * Joins a companion's model to its views and to the scene. The Initialize methods choose a place
 * and a first state and go through Begin, which fills the model, moves the object and then
 * requests the state; without a model the whole call waits for OnStart. Construct has to run
 * before the views are built, since they take the injected services. While the object is enabled,
 * wave events and the damage cheat reach the model as well.
 */
using Game.Events;
using Game.MVC;
using Game.UI;

namespace Game.NPCs;

/// <summary>What the scene offers to a companion's states.</summary>
public sealed record CompanionServices(
    CharacterController Character,
    NPCSceneManager SceneManager,
    UpgradeNPCCanvas UpgradeCanvas,
    DialogueNPCCanvas DialogueCanvas,
    CoroutineHandler CoroutineHandler,
    IPerkBonusProvider Perks);

/// <summary>A companion, for the scene manager that starts him and for the enemies that hunt him.</summary>
public abstract class NPCController<T, K> : Controller<T>, IDamagableCharacter, INPC
    where T : NPCModel
    where K : NPCInspector, new()
{
    private const int CheatDamage = 20;

    [Authored] protected readonly K npcInspector = new();

    private LootableDamageTextController _damageTextController = null!;
    private Listeners _listeners = null!;
    /// <summary>
    /// Holds the latest start requested before the model existed; a newer request replaces it. It
    /// stays null if Begin found the model at once.
    /// </summary>
    private Action? _postponedStart;

    public NPCData Data => npcInspector.NPCData;

    /// <summary>Exists once his object has been active.</summary>
    public T Model => model!;

    public bool IsHauntingEnemiesMax => Model.IsHauntingEnemiesMax;

    protected CompanionServices Services { get; private set; } = null!;

    [Inject]
    public void Construct(
        CharacterController character,
        LootableDamageTextController damageTextController,
        CoroutineHandler coroutineHandler,
        NPCSceneManager npcSceneManager,
        UpgradeNPCCanvas upgradeNPCCanvas,
        DialogueNPCCanvas dialogueNPCCanvas,
        ICharacterLevelSystem levelSystem)
    {
        _damageTextController = damageTextController;
        Services = new(character, npcSceneManager, upgradeNPCCanvas, dialogueNPCCanvas, coroutineHandler, levelSystem.PerkBonusProvider);
    }

    public void AddHauntingEnemies(IEnemyDamageable enemy) => Model.AddHauntingEnemies(enemy);

    public void RemoveHauntingEnemies(IEnemyDamageable enemy) => Model.RemoveHauntingEnemies(enemy);

    public Transform GetTransform() => Transform;

    public Vector3 GetPosition() => Transform.Position;

    /// <summary>
    /// Who caused the damage makes no difference here: isCharacter is dropped and the model gets
    /// the bare amount.
    /// </summary>
    public void ApplyDamage(int damage, bool isCharacter) => Model.CallDamageEvent(damage);

    public void InitializeRescue(NPCPreset preset, int level) => Begin(preset, level, preset.RescuePoint, NPCState.Rescue);

    public void InitializeIdle(NPCPreset preset, int level)
    {
        Begin(preset, level, preset.GuardPoint, NPCState.Idle);
        // Needs only the authored data and the injected perks, not the model, so the power is
        // added at once even if Begin has postponed the start. It is the power of the given level
        // after perks.
        CharacterSaveHandler.AddAwaitedPower(Data.ID, Services.Perks.ModifyNPCPowerByPerks(Data.GetUpgradeData(level).Power));
    }

    public void InitializeRecovery(NPCPreset preset, int level) => Begin(preset, level, preset.GuardPoint, NPCState.Recovery);

    public void InitializeUpgrade(NPCPreset preset, int level) => Begin(preset, level, preset.GuardPoint, NPCState.Upgrade);

    /// <summary>The upgrade state sees in the save that only the claim is left.</summary>
    public void InitializeUpgradeClaim(NPCPreset preset, int level) => InitializeUpgrade(preset, level);

    protected override void OnCreate()
    {
        base.OnCreate();

        // Built once and kept, so that OnEnable and OnDisable add and remove the same set. The
        // lambdas look up the model only when an event arrives.
        _listeners = new Listeners()
            .On<WaveEvents.OnLevelDefenceEnter>(_ => Model.WaveMode())
            .On<WaveEvents.OnLevelDefenceExit>(_ => Model.IdleMode());
    }

    protected override void OnEnable()
    {
        _listeners.Add();
        CheatSettings.OnNPCDamage += OnCheatDamage;
    }

    /// <summary>
    /// By now OnCreate has run and the model exists, so the stored Begin gets past its null check
    /// instead of postponing itself again.
    /// </summary>
    protected override void OnStart() => _postponedStart?.Invoke();

    protected override void OnDisable()
    {
        _listeners.Remove();
        CheatSettings.OnNPCDamage -= OnCheatDamage;
    }

    protected override void ViewsInitialize()
    {
        InitializeView(new InteractionsNPCView(Model, npcInspector.CharacterTrigger, npcInspector.EnemyTrigger));
        InitializeView(new PhysicsNPCView(Model, npcInspector));
        InitializeView(new MotionNPCView(Model, npcInspector));
        InitializeView(new RotationNPCView(Model, npcInspector));
        InitializeView(new OverlapNPCView(Model, npcInspector));
        InitializeView(new LayersNPCView(Model, npcInspector));
        InitializeView(new HighlightNPCView(Model, npcInspector));
        InitializeView(new HealthNPCView(Model, npcInspector, _damageTextController, Services.CoroutineHandler));
        InitializeView(new FXNPCView(Model, npcInspector));
        InitializeView(new AINPCView(Model, npcInspector, Services.CoroutineHandler));
    }

    private void Begin(NPCPreset preset, int level, Transform place, NPCState state)
    {
        // A companion who appears only with his task is started when he does.
        if (model is null)
        {
            _postponedStart = () => Begin(preset, level, place, state);
            return;
        }

        // The order counts: the request below can enter the state within the same call, so the
        // model has to be filled and the companion has to stand at his place before it.
        model.Initialize(preset, level);
        Transform.SetPose(place.Position, place.Rotation);
        model.CallStateSwitchEvent(state);
    }

    /// <summary>
    /// Takes the same way as ApplyDamage, so the model's listeners can't tell the cheat from a real
    /// hit.
    /// </summary>
    private void OnCheatDamage() => Model.CallDamageEvent(CheatDamage);
}
