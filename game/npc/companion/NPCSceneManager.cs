/*
 * Starts the companions of a scene from their saved records, and passes rescues and trainings on
 * to those records. OnCreate loads them; OnStart then polls until the remote values are there,
 * after which the overrides are recorded and the managed presets are started, or switched off. A
 * companion whose preset is marked as self-initializable is left out of that pass and comes in
 * through InitializeNPC. While the component is enabled, its listeners answer the questions of
 * tasks from the same records.
 */
using Game.Events;

namespace Game.NPCs;

/// <summary>
/// Owns the companions of a scene: starts each as he was saved, records rescues and trainings, and tells tasks about them.
/// </summary>
public sealed class NPCSceneManager : Component
{
    private const string _overrideKey = "OVERRIDE_KEY";
    private const float PollSeconds = 0.1f;

    /// <summary>The companions are with the player from the start. Only the first such scene that he ever enters does this.</summary>
    [Authored] private readonly bool _isOverrideOnInitialize;

    [Authored] private readonly List<NPCPreset> _npcScenePresets = [];

    private Listeners _listeners = null!;

    /// <summary>
    /// Raised at the end of SwitchAll. Companions who start themselves aren't in its loop and can
    /// follow the switch only through this.
    /// </summary>
    public event Action<bool>? OnNPCActivationStatusUpdate;

    /// <summary>
    /// True until a switch says otherwise, so a companion who starts himself before the remote
    /// values are there is switched on for the time being.
    /// </summary>
    public bool IsNPCActivate { get; private set; } = true;

    public NPCSaveHandler SaveHandler { get; private set; } = null!;

    private IEnumerable<NPCPreset> ManagedPresets => _npcScenePresets.Where(static preset => !preset.IsSelfInitializable);

    /// <summary>For a companion who starts himself.</summary>
    public void InitializeNPC(NPCSetter setter)
    {
        var npc = setter.NPC;

        if (_npcScenePresets.Find(preset => preset.IsSelfInitializable && preset.Data.ID == npc.Data.ID) is not { } found)
            return;

        // Initialize reaches the companion through the preset's setter, so the copy has to carry
        // the setter of the caller. The rescue and guard points still come from the scene's
        // preset.
        Initialize(found with { Setter = setter, Data = npc.Data });
        Switch(npc, IsNPCActivate);
    }

    public void RescuedNPCBy(NPCData data)
    {
        SaveHandlers.InOneWrite(() =>
        {
            // A new record is idle at level 1; for a companion already recorded this changes
            // nothing.
            SaveHandler.SaveAsRescued(data.ID);
            CharacterSaveHandler.AwaitPowerOf(data.ID);
        });

        HobrineHandler.RescueNPC(data);
    }

    public void UpgradeNPCBy(NPCData data)
    {
        // Without a record nothing is raised. Otherwise the level is already raised and stored
        // here, so a companion saved at level 2 is announced with 3.
        if (!SaveHandler.SaveAsUpgradeCompleted(data.ID, out var saved))
            return;

        EventHolder<NPCEvents.OnUpgrade>.CallEvent(new(data.ID, saved.UpgradeLevel));
        HobrineHandler.UpgradeNPC(data, saved.UpgradeLevel);
    }

    public void ActivateAllNPCs() => SwitchAll(true);

    public void DeactivateAllNPCs() => SwitchAll(false);

    /// <summary>For debugging: forgets all rescues.</summary>
    public void CleanSaves()
    {
        // A new handler, because deleting leaves the old one's records in memory, and its next
        // change would store them again.
        SaveHandler = new NPCSaveHandler(World);
        SaveHandler.CleanSaveData();
    }

    protected override void OnCreate()
    {
        SaveHandler = new NPCSaveHandler(World);
        SaveHandler.InitializeSaveData();

        // Companions take their health from these numbers when they start, and one starts before the others.
        if (Vantrel.remoteConfig.IsNPCAvailable)
            GameConfig.Instance.JsonRemotes.WriteNPCJson();

        _listeners = new Listeners()
            .On<NPCEvents.OnRescueCheck>(OnRescueCheck)
            .On<NPCEvents.OnUpgradeCheck>(OnUpgradeCheck)
            .On<NPCEvents.OnTrainingCheck>(OnTrainingCheck);
    }

    protected override void OnEnable() => _listeners.Add();

    protected override void OnStart() => Run(AwaitPublisher());

    protected override void OnDisable() => _listeners.Remove();

    private static void Switch(INPC npc, bool isOn)
    {
        if (isOn)
            npc.Activate();
        else
            npc.Deactivate();
    }

    /// <summary>The remote values may switch companions off.</summary>
    private IEnumerator<Wait> AwaitPublisher()
    {
        // Waits before it asks, so the start comes at least one poll later, even if the manager is
        // ready.
        do
            yield return Wait.Seconds(PollSeconds);
        while (!VantrelManager.initialized);

        // Has to come first: the start reads the records that this adds, and a companion without
        // one would begin by waiting for his rescue.
        InitializeOverrides();
        InitializeNPCs();
    }

    private void InitializeOverrides()
    {
        if (!_isOverrideOnInitialize || World.Preferences.GetInt(_overrideKey) > 0)
            return;

        foreach (var preset in ManagedPresets)
            SaveHandler.SaveAsRescued(preset.NPC.Data.ID);

        // Set only after the rescues are stored. If the game ends in between, the next start
        // repeats the loop, which skips those already recorded.
        World.Preferences.SetInt(_overrideKey, 1);
        World.Preferences.Flush();
    }

    private void InitializeNPCs()
    {
        if (!Vantrel.remoteConfig.IsNPCAvailable)
        {
            // This also clears IsNPCActivate, so a companion who starts himself later is switched
            // off as well.
            DeactivateAllNPCs();
            return;
        }

        foreach (var preset in ManagedPresets)
            Initialize(preset);
    }

    private void Initialize(NPCPreset preset)
    {
        var npc = preset.NPC;
        var saved = SaveHandler.GetSavedNPCBy(npc.Data.ID);

        switch (saved?.State)
        {
            case null:
                npc.InitializeRescue(preset, 1);
                break;
            case NPCSaveHandler.NPCState.Idle:
                npc.InitializeIdle(preset, saved.UpgradeLevel);
                break;
            case NPCSaveHandler.NPCState.Recovery:
                npc.InitializeRecovery(preset, saved.UpgradeLevel);
                break;
            case NPCSaveHandler.NPCState.Upgrade:
                npc.InitializeUpgrade(preset, saved.UpgradeLevel);
                break;
            case NPCSaveHandler.NPCState.UpgradeComplete:
                npc.InitializeUpgradeClaim(preset, saved.UpgradeLevel);
                break;
        }
    }

    private void SwitchAll(bool isOn)
    {
        IsNPCActivate = isOn;

        foreach (var preset in ManagedPresets)
            Switch(preset.NPC, isOn);

        OnNPCActivationStatusUpdate?.Invoke(isOn);
    }

    // A knocked-out companion counts, too: the task asks only once, and after a rescue during a wave it would wait for ever.
    private void OnRescueCheck(NPCEvents.OnRescueCheck check) => check.Callback?.Invoke(SaveHandler.IsContains(check.ID));

    private void OnUpgradeCheck(NPCEvents.OnUpgradeCheck check)
    {
        // Without a record the callback isn't called at all, while the rescue check answers false.
        if (SaveHandler.GetSavedNPCBy(check.ID) is { } saved)
            check.LevelCallback?.Invoke(saved.UpgradeLevel);
    }

    /// <summary>
    /// Idle, recovering and unrescued companions all give Await.
    /// </summary>
    private void OnTrainingCheck(NPCEvents.OnTrainingCheck check) => check.Callback?.Invoke(SaveHandler.GetSavedNPCBy(check.ID)?.State switch
    {
        NPCSaveHandler.NPCState.Upgrade => UpgradeProgressType.Upgrade,
        NPCSaveHandler.NPCState.UpgradeComplete => UpgradeProgressType.Claim,
        _ => UpgradeProgressType.Await,
    });
}
