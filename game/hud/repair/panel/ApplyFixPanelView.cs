/*
 * Keeps the apply button hidden until the model reports a paid price, either by the last payment
 * or by a full update, and hides it again for an unpaid one. A press only raises the global
 * OnFixCompleted event, so the repair itself is left to that event's listeners.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Shows the button that finishes the repair, once the whole price is paid.</summary>
public sealed class ApplyFixPanelView : FixPanelView
{
    [Authored, FillsItself] private readonly ApplyFixPanelButton _applyButton = null!;

    public override void OnInitializing() => _applyButton.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnProgressionComplete += _applyButton.Activate;
        Model.OnAppyEnable += _applyButton.Activate;
        Model.OnAppyDisable += _applyButton.Deactivate;
        _applyButton.Subscribe(Apply);
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnProgressionComplete -= _applyButton.Activate;
        Model.OnAppyEnable -= _applyButton.Activate;
        Model.OnAppyDisable -= _applyButton.Deactivate;
        _applyButton.Unsubscribe(Apply);
    }

    private static void Apply() => EventHolder<FixableEvents.OnFixCompleted>.CallEvent(new());
}
