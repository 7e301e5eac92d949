using Game.Events;

namespace Game.UI;

/// <summary>Asks the site for the upgrade, or, if the wallet is short, asks where the missing resource can be found.</summary>
public sealed class ButtonTurretUpgradeView : TurretUpgradeView
{
    [Authored, FillsItself] private readonly TurretUpgradeButton _clickReceiver = null!;

    private Routine? _delayedClick;
    private bool _isUpgradable;

    public override void OnSubscribeEvents()
    {
        Model.OnUpgradableButton += OnUpgradableButton;
        Model.OnUnupgradableButton += OnUnupgradableButton;
        _clickReceiver.Subscribe(OnPress);
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnUpgradableButton -= OnUpgradableButton;
        Model.OnUnupgradableButton -= OnUnupgradableButton;
        _clickReceiver.Unsubscribe(OnPress);
    }

    private void OnUpgradableButton() => Show(isUpgradable: true);

    private void OnUnupgradableButton() => Show(isUpgradable: false);

    private void Show(bool isUpgradable)
    {
        _isUpgradable = isUpgradable;
        _clickReceiver.SetInteractableStatus(isUpgradable);
    }

    private void OnPress()
    {
        if (Model.Missing is { } resource)
            EventHolder<LootableEvents.OnLootableSearch>.CallEvent(new(resource, IgnoreLevel: false));
        else if (!_isUpgradable)
            ShowAffordable();
        else if (_delayedClick is not { IsDone: false })
            _delayedClick = Run(ApplyAfterPress());
    }

    /// <summary>The last resources have reached the wallet since the panel opened.</summary>
    private void ShowAffordable()
    {
        Model.CallResourcesSetEvent(Model.Resources);
        Model.CallUpgradableButtonEvent();
    }

    private IEnumerator<Wait> ApplyAfterPress()
    {
        yield return Wait.Seconds(GameConfig.Instance.UITweens.ButtonPress.PressDuration);
        SaveHandlers.InOneWrite(() => EventHolder<TurretEvents.OnUpgradePress>.CallEvent(new(Model.Data)));
    }
}
