/*
 * Connects the card's press area to its model and to the site's preview. The area takes presses
 * only between the model's enable and disable events, and starts disabled.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Selects the kind at a press, and asks the site to show it.</summary>
public sealed class PreviewTurretBuyButtonView : TurretBuyButtonView
{
    [Authored, FillsItself] private readonly PreviewTurretBuyButton _previewButton = null!;

    public override void OnInitializing() => _previewButton.NonInteractable();

    public override void OnSubscribeEvents()
    {
        Model.OnEnableInteraction += _previewButton.Interactable;
        Model.OnDisableInteraction += _previewButton.NonInteractable;
        _previewButton.OnPress += OnPress;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnEnableInteraction -= _previewButton.Interactable;
        Model.OnDisableInteraction -= _previewButton.NonInteractable;
        _previewButton.OnPress -= OnPress;
    }

    private void OnPress()
    {
        // The click runs through the controller to the choice screen at once, so the selection is
        // settled before the preview is asked for. A press on the selected card asks again.
        Model.CallClickedEvent();
        EventHolder<UIEvents.OnUpgradePreview>.CallEvent(new(Model.ID, Model.Data));
    }
}

public sealed class PreviewTurretBuyButton : BaseButton;
