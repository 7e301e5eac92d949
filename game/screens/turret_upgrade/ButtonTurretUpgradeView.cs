using Game.Events;

namespace Game.UI;

/// <summary>Asks the site for the upgrade, or, if the wallet is short, asks where the missing resource can be found.</summary>
public sealed class ButtonTurretUpgradeView : TurretUpgradeView
{
    [Authored, FillsItself] private readonly TurretUpgradeButton _clickReceiver = null!;

    private Routine? _delayedClick;

    public override void OnSubscribeEvents()
    {
        Model.OnUpgradableButton += OnUpgradableButton;
        Model.OnUnupgradableButton += OnUnupgradableButton;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnUpgradableButton -= OnUpgradableButton;
        Model.OnUnupgradableButton -= OnUnupgradableButton;
        _clickReceiver.UnsubscribeAll();
    }

    private void OnUpgradableButton() => Offer(Apply, isAffordable: true);

    private void OnUnupgradableButton() => Offer(Search, isAffordable: false);

    private void Offer(Action press, bool isAffordable)
    {
        _clickReceiver.SetInteractableStatus(isAffordable);
        _clickReceiver.UnsubscribeAll();
        _clickReceiver.Subscribe(press);
    }

    private void Apply()
    {
        if (_delayedClick is not { IsDone: false })
            _delayedClick = Run(ApplyAfterPress());
    }

    private IEnumerator<Wait> ApplyAfterPress()
    {
        yield return Wait.Seconds(GameConfig.Instance.UITweens.ButtonPress.PressDuration);
        SaveHandlers.InOneWrite(() => EventHolder<TurretEvents.OnUpgradePress>.CallEvent(new(Model.Data)));
    }

    private void Search()
    {
        if (Model.Missing is { } resource)
        {
            EventHolder<LootableEvents.OnLootableSearch>.CallEvent(new(resource, IgnoreLevel: false));
            return;
        }

        // The last resources have reached the wallet since the panel opened.
        Model.CallResourcesSetEvent(Model.Resources);
        Model.CallUpgradableButtonEvent();
    }
}
