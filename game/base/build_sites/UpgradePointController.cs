/*
 * Drives one build site from its price to its last upgrade. The listeners are prepared on awake
 * and attached while the controller is enabled; at the start, Restore reads the saved record and
 * puts the model into the matching phase. From then on bus events do the work: they are matched to
 * this site, then passed to the model or to the methods that claim, skip and buy. The phase is
 * read from the record at each decision, so the order in which a method saves and announces
 * decides what its listeners see.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>
/// A place where the player pays for a turret, chooses its kind, waits, claims it and upgrades it. The controller restores the site
/// from its record and answers the screens, the waves and the tasks.
/// </summary>
public sealed class UpgradePointController : BaseController<UpgradePointModel, UpgradePointView>
{
    [Inject] private readonly UISMController _screens = null!;
    [Inject] private readonly LevelSMController _level = null!;

    private IPerkBonusProvider _perkBonusProvider = null!;
    private Listeners _listeners = null!;

    /// <summary>What the tutorial's camera looks at.</summary>
    [Authored]
    public Transform CameraObservePoint { get; private set; } = null!;

    public TurretBuildData Data => model.Data;

    private int ID => Data.ID;

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem) => _perkBonusProvider = characterLevelSystem.PerkBonusProvider;

    protected override void OnControllerAwake()
    {
        // The last unit may land in a wave, behind another screen, or while the scene unloads.
        model.CanChoose = () => IsRunning && _level.IsFreePlay && _screens.IsInGame;

        // The bus is shared by the sites, so events about one turret are filtered by ID or by its
        // data. The two wave events have no filter because they concern each site. The list is
        // only built here; enabling and disabling attach and detach it.
        _listeners = new Listeners()
            .On<UIEvents.OnUpgradePreview>(e => e.ID == ID, e => model.CallBuildPreviewEvent(e.Data))
            .On<UIEvents.OnUpgradeGet>(e => e.ID == ID, e => model.CallGetBuildEvent(e.Data))
            .On<TurretEvents.OnBuildingClaimed>(e => e.ID == ID, _ => Claim())
            .On<TurretEvents.OnTurretBuildGet>(e => e.ID == ID, e => e.OnGet?.Invoke(this))
            .On<WaveEvents.OnLevelDefenceEnter>(_ => HideMarks())
            .On<WaveEvents.OnLevelDefenceExit>(_ => ShowMarks())
            .On<TurretEvents.OnTimerSkip>(e => e.ID == ID, _ => Skip())
            .On<TurretEvents.OnTimeSkipRequest>(e => e.ID == ID, e => e.OnRequest?.Invoke(model.CallLeftedTimeRequest()))
            .On<TaskEvents.Progression.OnTurretBuildCheck>(e => e.TurretData == Data, e => e.OnCallback?.Invoke(model.IsBuilded))
            .On<TaskEvents.Progression.OnTurretProgressionCheck>(e => e.TurretData == Data, e => e.SetResources(model.ResourcesLeft))
            .On<TurretEvents.OnUpgradePress>(e => e.Data.ID == ID, _ => BuyUpgrade())
            .On<TaskEvents.Progression.OnTurretBuyZoneInteraction>(e => e.TurretData.ID == ID, e => e.SetProgress(model.PayProgressions))
            .On<TaskEvents.Progression.OnTurretUpgradeResourceRequest>(e => e.TurretData.ID == ID, TellUpgradePrice);
    }

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _listeners.Add();
        // Paired with the removal in OnControllerDisable. Without that, a disabled site would go
        // on repricing itself.
        _perkBonusProvider.OnPerksReInitialized += RefreshPrice;
    }

    protected override void OnControllerStart() => Run(Restore());

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        _listeners.Remove();
        _perkBonusProvider.OnPerksReInitialized -= RefreshPrice;
    }

    /// <summary>
    /// Runs as a coroutine and touches the model only after the first frame has ended. Each branch
    /// raises the events that bring the views to the saved phase.
    /// </summary>
    private IEnumerator<Wait> Restore()
    {
        yield return Wait.EndOfFrame;

        var record = model.Record;

        // Without a record the value is null, which means that nothing was paid yet and the full
        // price, with perks, is asked.
        switch (record?.ProgressType)
        {
            case null:
                model.CallInitializeEvent(_perkBonusProvider);
                break;
            case TurretProgressType.Paying:
                model.CallInititalizeEvent(record);
                break;
            case TurretProgressType.Build:
                model.CallBuildRestoreEvent(record);
                break;
            case TurretProgressType.Claim:
                model.CallClaimRestoreEvent(record);
                // Must follow the restore call, which sets the TurretData that OfferClaim reads.
                OfferClaim();
                break;
            // Has to stand before the plain Upgrade and UpgradeClaim cases, or they would take the
            // record first. With two upgrades in the data and a saved UpgradeIndex of 2,
            // NextUpgrade is null, so the site is saved and restored as complete, and
            // InitializeUpgrade then offers nothing.
            case TurretProgressType.Upgrade or TurretProgressType.UpgradeClaim when model.NextUpgrade is null:
                // The level has been taken out of the game since.
                TurretSaveHandler.SetProgressType(ID, TurretProgressType.Complete);
                goto case TurretProgressType.Complete;
            case TurretProgressType.Complete:
                model.CallCompleteRestoreEvent(record);
                model.InitializeUpgrade(isBuildEvent: false);
                break;
            case TurretProgressType.Upgrade:
                model.CallUpgradeRestoreEvent(record);
                break;
            case TurretProgressType.UpgradeClaim:
                model.CallUpgradeClaimRestoreEvent(record);
                OfferClaim();
                break;
        }
    }

    /// <summary>Once there is a record, its price holds.</summary>
    private void RefreshPrice()
    {
        // With no record yet, the price is worked out again from the new perks and replaces the
        // payments in the model.
        if (model.Record is null)
            model.CallInitializeEvent(_perkBonusProvider);
    }

    private void HideMarks()
    {
        // Set for the whole wave, because hiding alone is not enough: a claim during the wave
        // calls InitializeUpgrade, which checks this flag before it offers the next step.
        model.IsUnderAttack = true;
        model.CallHideEvent();
        model.CallHideUpgradeEvent();
    }

    private void ShowMarks()
    {
        model.IsUnderAttack = false;
        model.CallShowEvent();
        // Also catches up on a turret claimed during the wave. The model raises the event only in
        // the Complete phase and with an upgrade left.
        model.CallShowUpgradeEvent();
    }

    private void Skip()
    {
        // Needs both a phase that has a timer and a view that hands one over. Either outcome of
        // the rule, free or shortened, ends in the same model event.
        if (model.IsTimerRunning && model.CallTimerRequest() is { } timer)
            SkipRule.Press(timer, VantrelConfig.REW_SKIP_TURRET_BUILD, free: model.CallTimerSkipEvent, shorten: model.CallTimerSkipEvent);
    }

    /// <summary>
    /// Needs a chosen kind, since it reads TurretData without a check. The turret is introduced
    /// first, then its time is reported as complete.
    /// </summary>
    private void OfferClaim()
    {
        EventHolder<TurretEvents.OnTurretInit>.CallEvent(new(Data, model.CallTimerRequest(), model.TurretData!.Icon));
        EventHolder<TurretEvents.OnBuildingTimeComplete>.CallEvent(new(ID));
    }

    /// <summary>
    /// The saved phase picks the kind of claim, and in other phases the event is ignored. A second
    /// claim of the same build therefore does nothing, as ClaimBuild saves Complete before anything
    /// else.
    /// </summary>
    private void Claim()
    {
        if (model.Phase == TurretProgressType.Claim)
            ClaimBuild();
        else if (model.Phase == TurretProgressType.UpgradeClaim)
            ClaimUpgrade();
    }

    private void ClaimBuild()
    {
        // Saved now, with the power, although the turret comes later: a restart in between must not offer the claim again.
        TurretSaveHandler.SetProgressType(ID, TurretProgressType.Complete);
        HobrineHandler.BuildTurretEvent(ID, model.TurretData!.TypeName);
        // Sets IsBuilded, so whoever hears OnTurretBuilded below already finds the site built.
        model.CallReplaceEvent();
        model.InitializeUpgrade(isBuildEvent: true);
        EventHolder<TurretEvents.OnTurretBuilded>.CallEvent(new(ID));
        CharacterSaveHandler.AddCharacterPower(_perkBonusProvider.ModifyTurretPowerByPerks(model.PowerAfter(0)), GameConfig.Instance.PowerUp.BuildTurretDelay);
    }

    private void ClaimUpgrade()
    {
        model.CallUpgradeCompleteEvent();
        // Comes before InitializeUpgrade and the reading of UpgradeIndex, because both go by the
        // record and must count the upgrade just claimed.
        TurretSaveHandler.UpgradeComplete(ID);
        model.InitializeUpgrade(isBuildEvent: false);

        // As on the upgrade panel, only the new power has the perks: each upgrade brings their share of the whole turret anew.
        var upgrades = model.UpgradeIndex;
        // With a base power of 100 and steps that name 20 and 50, the second claim gives 100 + 20
        // = 120 here and 100 + 50 = 150 before perks below. If perks made that 165, the character
        // would gain 45. The level shown is upgrades + 1, here 3, as the turret starts at level 1.
        var previous = model.PowerAfter(upgrades - 1);
        var current = _perkBonusProvider.ModifyTurretPowerByPerks(model.PowerAfter(upgrades));
        EventHolder<UIEvents.OnTurretUpgradeMessageShow>.CallEvent(new(upgrades + 1, previous, current));
        HobrineHandler.UpgradeTurretEvent(ID, model.TurretData!.TypeName, upgrades + 1);
        CharacterSaveHandler.AddCharacterPower(current - previous, GameConfig.Instance.PowerUp.UpgradeTurretDelay);
        EventHolder<TurretEvents.OnTurretUpgraded>.CallEvent(new(ID));
    }

    private void TellUpgradePrice(TaskEvents.Progression.OnTurretUpgradeResourceRequest request)
    {
        // After the last step, or without a record, the request is left unanswered.
        if (model.NextUpgrade is { } upgrade)
            request.SetResources(_perkBonusProvider.ModifyTurretUpgradePriceByPerks(upgrade.Resources));
    }

    private void BuyUpgrade()
    {
        // Turns away a press while an upgrade is running or waits for its claim, and one after the
        // last step.
        if (model.Phase != TurretProgressType.Complete || model.NextUpgrade is not { } upgrade)
            return;

        // The panel judged the wallet when it opened, which may be a while ago.
        var price = _perkBonusProvider.ModifyTurretUpgradePriceByPerks(upgrade.Resources);

        if (!ResourcesSaveHandler.IsResourcesEnough(price))
            return;

        EventHolder<TurretEvents.OnPreUpgrade>.CallEvent(new());
        ResourcesSaveHandler.RemoveResource(price);
        model.CallResourcesGroupFlyEvent(price);
        model.CallUpgradeEvent();
        EventHolder<TurretEvents.OnUIUpgradeHide>.CallEvent(new());
        // Takes the phase out of Complete, so a further press stops at the check on top and is not
        // charged.
        TurretSaveHandler.SetProgressType(ID, TurretProgressType.Upgrade);
    }
}

public abstract class UpgradePointView : Initiable<UpgradePointModel>;
