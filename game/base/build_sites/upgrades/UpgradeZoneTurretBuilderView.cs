/*
 * Controls the upgrade pad of one site and the shared upgrade panel. Model events unfold the pad,
 * at once or after a configured delay, and fold it away again. The pad's trigger opens and closes
 * the panel, which is reached only through global events. A flag records whether this site opened
 * the panel, and a change of perks sends the panel its figures again.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Shows the upgrade pad while an upgrade is on offer, and opens the upgrade panel for a character who stands on it.</summary>
public sealed class UpgradeZoneTurretBuilderView : UpgradePointView
{
    [Authored, FillsItself] private readonly UpgradeZone _upgradeZone = null!;
    [Authored] private readonly Transform _upgradeAnchorPoint = null!;
    [Authored, FillsItself] private readonly UpgradeInteractionTrigger _trigger = null!;

    private IPerkBonusProvider _perkBonusProvider = null!;
    /// <summary>
    /// The pending delay before the pad shows. ShowPadAfter, ShowPad and HidePad each stop it
    /// first, so an older request can't bring the pad back after a newer one.
    /// </summary>
    private Routine? _delayedActivation;
    private Tween _resize;
    /// <summary>
    /// True from this site's show event until its hide event.
    /// </summary>
    private bool _isPanelOpen;

    private static UpgradeTurretBlock Settings => GameConfig.Instance.Turret.Upgrade;

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem) => _perkBonusProvider = characterLevelSystem.PerkBonusProvider;

    public override void OnInitializing() => _upgradeZone.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnUpgradeBuildActivate += OnUpgradeBuildActivate;
        Model.OnUpgradeActivate += OnUpgradeActivate;
        Model.OnShowUpgrade += ShowPad;
        Model.OnHideUpgrade += HidePad;
        Model.OnUpgrade += HidePad;
        Model.OnResourcesGroupFly += OnResourcesGroupFly;
        _trigger.OnEnter += OpenPanel;
        _trigger.OnExit += ClosePanel;
        _perkBonusProvider.OnPerksReInitialized += OpenPanelAnew;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnUpgradeBuildActivate -= OnUpgradeBuildActivate;
        Model.OnUpgradeActivate -= OnUpgradeActivate;
        Model.OnShowUpgrade -= ShowPad;
        Model.OnHideUpgrade -= HidePad;
        Model.OnUpgrade -= HidePad;
        Model.OnResourcesGroupFly -= OnResourcesGroupFly;
        _trigger.OnEnter -= OpenPanel;
        _trigger.OnExit -= ClosePanel;
        _perkBonusProvider.OnPerksReInitialized -= OpenPanelAnew;
    }

    private void OnUpgradeBuildActivate() => ShowPadAfter(Settings.BuildActivationDelay);

    private void OnUpgradeActivate() => ShowPadAfter(Settings.UpgradeActivationDelay);

    private void ShowPadAfter(float seconds)
    {
        Stop(_delayedActivation);
        _delayedActivation = Run(Delay());

        IEnumerator<Wait> Delay()
        {
            yield return Wait.Seconds(seconds);
            ShowPad();
        }
    }

    private void ShowPad()
    {
        // The model can ask for the pad directly while a delay is still running. Without this stop
        // the pad would unfold a second time when the delay ends.
        Stop(_delayedActivation);
        _resize.Kill();
        // The scale is folded before the pad is switched on, so it doesn't appear at its former
        // size for a moment.
        _upgradeZone.Transform.LocalScale = GroundMarkTweens.Folded;
        _upgradeZone.Activate();
        _resize = _upgradeZone.Transform.Unfold();
    }

    private void HidePad()
    {
        Stop(_delayedActivation);
        _resize.Kill();
        // The pad stays active while it folds and is switched off when the tween is done.
        _resize = _upgradeZone.Transform.Fold().OnDone(RemovePad);
    }

    /// <summary>A trigger that is switched off reports no exit.</summary>
    private void RemovePad()
    {
        _upgradeZone.Deactivate();
        ClosePanel();
    }

    private void OnResourcesGroupFly(IReadOnlyList<ResourceCapacity> price)
    {
        // Each resource in the price gets its own payment event, aimed at the pad.
        foreach (var paid in price)
            EventHolder<ResourceEvents.OnResourceGroupPay>.CallEvent(new(paid.Data, _upgradeZone.Transform, paid.Capacity));
    }

    private void OpenPanel()
    {
        // Entering the pad does nothing unless the turret is finished and a further upgrade
        // exists.
        if (Model.Phase != TurretProgressType.Complete || Model.NextUpgrade is not { } upgrade)
            return;

        // The index counts upgrades already made, while shown levels start at 1. With 0 done the
        // turret is level 1, so the panel offers level 0 + 2 = 2 and compares the power after 0
        // upgrades with the power after 1.
        var done = Model.UpgradeIndex;
        _isPanelOpen = true;
        EventHolder<TurretEvents.OnUIUpgradeShow>.CallEvent(new());

        EventHolder<TurretEvents.OnUIUpgradeSet>.CallEvent(new(
            Model.Data,
            Model.TurretData!.Icon,
            Level: done + 2,
            PreviousPower: Model.PowerAfter(done),
            NextPower: _perkBonusProvider.ModifyTurretPowerByPerks(Model.PowerAfter(done + 1)),
            _perkBonusProvider.ModifyTurretUpgradePriceByPerks(upgrade.Resources),
            _upgradeAnchorPoint.Position));
    }

    private void OpenPanelAnew()
    {
        if (!_isPanelOpen)
            return;

        // Closing first clears the flag, and OpenPanel then checks the conditions again, so the
        // panel stays closed if no upgrade is on offer any more.
        ClosePanel();
        OpenPanel();
    }

    /// <summary>All sites share the panel, so only the one that opened it closes it.</summary>
    private void ClosePanel()
    {
        if (!_isPanelOpen)
            return;

        _isPanelOpen = false;
        EventHolder<TurretEvents.OnUIUpgradeHide>.CallEvent(new());
    }
}

public sealed class UpgradeZone : Switchable;

public sealed class UpgradeInteractionTrigger : BaseInteractionTrigger;
