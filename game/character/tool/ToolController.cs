/*
 * Ties the saved tool level, the perks and the timed damage boost to one ToolModel, and passes on
 * what the tool touches. Game events arrive through the listeners, which change the saved level or
 * the multiplier and then call the model, whose events drive the views. Contacts come back the
 * other way, from the model's OnCatched to OnLootableCatched. Listeners are built on awake, added
 * on enable and removed on disable, while the tool data is loaded only after start.
 */
using Game.Events;

namespace Game.Entity.Tool;

/// <summary>What the character breaks things with. A better one breaks more, and does it faster.</summary>
public sealed class ToolController : BaseController<ToolModel, ToolView>
{
    private int _damageMultiplier = 1;
    private IPerkBonusProvider _perkBonusProvider = null!;
    private Listeners _listeners = null!;

    /// <summary>A swing has touched something else on its way.</summary>
    public event Action<LootableController>? OnLootableCatched;

    /// <summary>0 until the end of the first frame.</summary>
    public int Level => model.Data?.Level ?? 0;

    /// <summary>
    /// Perks change the base damage first and the boost multiplies the result: base 10, raised to
    /// 12 by perks, with a multiplier of 3 gives 36.
    /// </summary>
    public int Damage => _perkBonusProvider.ModifyToolDamageByPerks(model.Data?.Damage ?? 0) * _damageMultiplier;

    /// <summary>
    /// Takes the boost but no perks: 20 with a multiplier of 3 gives 60, and 0 while there is no
    /// data.
    /// </summary>
    public int CritDamage => (model.Data?.CritDamage ?? 0) * _damageMultiplier;

    private static ToolLevelContainer Levels => GameConfig.Instance.Tool.ToolLevelContainer;

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem) => _perkBonusProvider = characterLevelSystem.PerkBonusProvider;

    public void PutToHand() => model.CallPutToHandEvent();

    public void PutToBack() => model.CallPutToBackEvent();

    public void ActivateToolTrigger() => model.CallActivateEvent();

    /// <summary>
    /// The event lets the trigger view switch its collider off before the caught set is emptied for
    /// the next swing.
    /// </summary>
    public void DeactivateToolTrigger()
    {
        model.CallDeactivateEvent();
        model.ResetLootables();
    }

    /// <summary>The swing is over: the next one may touch the same things again.</summary>
    public void ResetLootables() => model.ResetLootables();

    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<UpgradeToolEvents.OnClaimUpgrade>(OnClaimUpgrade)
        .On<UpgradeToolEvents.OnDowngrade>(OnDowngrade)
        .On<CharacterEvents.StartToolMultiply>(OnMultiplyStart)
        .On<CharacterEvents.CompleteToolMultiply>(OnMultiplyComplete);

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnCatched += OnCatched;
        _listeners.Add();
    }

    protected override void OnControllerStart() => Run(InitializeTool());

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnCatched -= OnCatched;
        _listeners.Remove();
    }

    /// <summary>
    /// Until this has run, or if no tool is found, Data stays null and the model drops each
    /// contact.
    /// </summary>
    private IEnumerator<Wait> InitializeTool()
    {
        yield return Wait.EndOfFrame;

        if (Levels.TryGetBestToolUpTo(CharacterSaveHandler.ToolLevel, out var data))
            model.Initialize(data);
    }

    private void OnCatched(LootableController lootable) => OnLootableCatched?.Invoke(lootable);

    private void OnClaimUpgrade(UpgradeToolEvents.OnClaimUpgrade e)
    {
        CharacterSaveHandler.IncreaseToolLevel();
        UpdateLevel();
    }

    private void OnDowngrade(UpgradeToolEvents.OnDowngrade e)
    {
        // Level 1 is the floor: there nothing is saved and no event is raised.
        if (CharacterSaveHandler.ToolLevel <= 1)
            return;

        CharacterSaveHandler.DecreaseToolLevel();
        UpdateLevel();
    }

    /// <summary>
    /// Needs the saved level to be changed first, since it looks the tool up by it. If none is
    /// found, the model keeps its present tool.
    /// </summary>
    private void UpdateLevel()
    {
        if (!Levels.TryGetToolBy(CharacterSaveHandler.ToolLevel, out var data))
            return;

        model.CallUpgradeEvent(data);
        EventHolder<TaskEvents.Task.OnToolUpgraded>.CallEvent(new(data));
    }

    private void OnMultiplyStart(CharacterEvents.StartToolMultiply e)
    {
        // Assigned, not multiplied, so a second start does not stack. It is set before the event,
        // so handlers already read the boosted damage.
        _damageMultiplier = Vantrel.remoteConfig.ToolMultiplyValue;
        model.CallBoostedStartEvent();
    }

    private void OnMultiplyComplete(CharacterEvents.CompleteToolMultiply e)
    {
        model.CallBoostedCompleteEvent();
        _damageMultiplier = 1;
    }
}

public abstract class ToolView : Initiable<ToolModel>;
