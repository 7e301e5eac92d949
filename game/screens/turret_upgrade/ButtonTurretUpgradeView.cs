/*
 * Handles a press on the upgrade button in one of two ways, depending on what the price still
 * lacks. If something is missing, the press raises a search for it; otherwise it starts a short
 * routine that raises the upgrade event.
 */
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
        _clickReceiver.Subscribe(OnPress);
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnUpgradableButton -= OnUpgradableButton;
        Model.OnUnupgradableButton -= OnUnupgradableButton;
        _clickReceiver.Unsubscribe(OnPress);
    }

    /// <summary>
    /// Changes only the look. What a press does is decided in OnPress.
    /// </summary>
    private void OnUpgradableButton() => _clickReceiver.SetInteractableStatus(true);

    private void OnUnupgradableButton() => _clickReceiver.SetInteractableStatus(false);

    private void OnPress()
    {
        // The pattern matches a list of at least one missing resource.
        if (Model.Price.Missing is [_, ..] missing)
            EventHolder<LootableEvents.OnLootableSearch>.CallEvent(new(missing, IgnoreLevel: false));
        else if (_delayedClick is not { IsDone: false })
            _delayedClick = Run(ApplyAfterPress());
    }

    private IEnumerator<Wait> ApplyAfterPress()
    {
        // Leaves the button's press animation time to play before the upgrade changes the panel.
        yield return Wait.Seconds(GameConfig.Instance.UITweens.ButtonPress.PressDuration);
        SaveHandlers.InOneWrite(() => EventHolder<TurretEvents.OnUpgradePress>.CallEvent(new(Model.Data)));
    }
}
