using Game.Events;

namespace Game.UI;

/// <summary>The apply button: starts the upgrade if the price can be paid, and otherwise asks where to find what is missing.</summary>
public abstract class BaseApplyUpgradeView<TKind> : ToolUpgradeView where TKind : IUpgrades
{
    [Authored, FillsItself] private readonly UpgradeToolButton _button = null!;
    [Authored, FillsItself] private readonly OfferButtonLook _look = null!;
    [Authored] private readonly Image _buttonIcon = null!;

    private Routine? _delayedClick;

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
        _buttonIcon.Sprite = icon;
        _look.Show(isUpgradable);
    }

    private void OnPress()
    {
        if (Model.Price.Missing is [_, ..] missing)
            EventHolder<LootableEvents.OnLootableSearch>.CallEvent(new(missing, IgnoreLevel: false));
        else
            OnApply();
    }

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
