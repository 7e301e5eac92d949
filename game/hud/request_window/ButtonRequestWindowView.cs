/*
 * Keeps the window's state as one flag and decides by it what a press does. An available window
 * raises its own click event and then the global payment event; an unavailable one asks for a
 * source of the resource. Nothing is deducted here: the payment is left to the event's listeners.
 */
using Game.Events;

namespace Game.UI;

/// <summary>The window's main button: it pays while the wallet holds the resource, and searches for a source otherwise.</summary>
public sealed class ButtonRequestWindowView : StateRequestWindowView
{
    /// <summary>Where the paid icons fly.</summary>
    [Authored] private readonly UiRect _resourceTarget = null!;
    [Authored, FillsItself] private readonly FixButton _fixButton = null!;
    [Authored] private readonly Image _buttonIcon = null!;
    [Authored, FillsItself] private readonly OfferButtonLook _look = null!;

    private bool _isActive;

    public override void OnSubscribeEvents()
    {
        base.OnSubscribeEvents();
        _fixButton.Subscribe(OnPress);
    }

    public override void OnUnsubscribeEvents()
    {
        base.OnUnsubscribeEvents();
        _fixButton.Unsubscribe(OnPress);
    }

    protected override void OnAvailable() => Show(isActive: true, Settings.ActiveButton);

    protected override void OnUnavailable() => Show(isActive: false, Settings.DeactiveButton);

    protected override void OnCompleted() => _fixButton.Deactivate();

    private void Show(bool isActive, Sprite icon)
    {
        // Comes before Ink is read below, so the icon takes the colour of the new look.
        _look.Show(isActive);
        (_isActive, _buttonIcon.Sprite, _buttonIcon.Color) = (isActive, icon, _look.Ink);
        // Undoes OnCompleted when the window is used for another price.
        _fixButton.Activate();
    }

    private void OnPress()
    {
        // A press before Init has set a resource does nothing.
        if (Model.ResourceData is not { } resource)
            return;

        if (!_isActive)
        {
            EventHolder<LootableEvents.OnLootableSearch>.CallEvent(new(resource, IgnoreLevel: true));
            return;
        }

        Model.CallClickEvent();
        EventHolder<FixableEvents.OnFixPayment>.CallEvent(new(resource, _resourceTarget.Position));
    }
}
