using Game.Events;

namespace Game.UI;

/// <summary>The apply button: starts the upgrade if the price can be paid, and otherwise asks where to find what is missing.</summary>
public abstract class BaseApplyUpgradeView<TKind> : ToolUpgradeView where TKind : IUpgrades
{
    [Authored, FillsItself] private readonly UpgradeToolButton _button = null!;
    [Authored, FillsItself] private readonly OfferButtonLook _look = null!;
    [Authored] private readonly Image _buttonIcon = null!;

    private IPerkBonusProvider _perkBonusProvider = null!;
    private Routine? _delayedClick;
    private bool _isUpgradable;

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem) => _perkBonusProvider = characterLevelSystem.PerkBonusProvider;

    public override void OnSubscribeEvents()
    {
        Model.OnUpgradableButton += OnUpgradableButton;
        Model.OnUnupgradableButton += OnUnupgradableButton;
        _button.OnPress += OnPress;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnUpgradableButton -= OnUpgradableButton;
        Model.OnUnupgradableButton -= OnUnupgradableButton;
        _button.OnPress -= OnPress;
        _delayedClick = null;
    }

    private void OnUpgradableButton() => Show(isUpgradable: true, GameConfig.Instance.Tool.UI.UpgradableButton);

    private void OnUnupgradableButton() => Show(isUpgradable: false, GameConfig.Instance.Tool.UI.UnupgradableButton);

    private void Show(bool isUpgradable, Sprite icon)
    {
        _isUpgradable = isUpgradable;
        _buttonIcon.Sprite = icon;
        _look.Show(isUpgradable);
    }

    private void OnPress()
    {
        var price = TKind.Price(Model.UpgradeData, _perkBonusProvider);
        var missing = price.FindIndex(entry => !ResourcesSaveHandler.IsResourceEnough(entry));

        if (missing >= 0)
            EventHolder<LootableEvents.OnLootableSearch>.CallEvent(new(price[missing].Data, IgnoreLevel: false));
        else if (_isUpgradable)
            OnApply();
        else
            ShowAffordable(price);
    }

    /// <summary>The last resources have reached the wallet since the panel opened. The tutorial doesn't let the player walk out to open it anew.</summary>
    private void ShowAffordable(List<ResourceCapacity> price) => Model.Initialize(Model.UpgradeData, price);

    private void OnApply()
    {
        EventHolder<WorkshopEvents<TKind>.OnEarlyUpgradeApplyClick>.CallEvent(new());
        _delayedClick ??= Run(ApplyAfterPressAnimation());
    }

    private IEnumerator<Wait> ApplyAfterPressAnimation()
    {
        yield return Wait.Seconds(GameConfig.Instance.UITweens.ButtonPress.PressDuration);
        _delayedClick = null;
        SaveHandlers.InOneWrite(static () => EventHolder<WorkshopEvents<TKind>.OnUpgradeApplyClick>.CallEvent(new()));
    }
}

public sealed class ApplyToolUpgradeView : BaseApplyUpgradeView<ToolUpgrades>;

public sealed class ApplyWeaponUpgradeView : BaseApplyUpgradeView<WeaponUpgrades>;

public sealed class UpgradeToolButton : BaseButton;
