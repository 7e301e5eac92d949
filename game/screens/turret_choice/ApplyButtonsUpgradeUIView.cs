/*
 * Shows the button that the model's event names and hides the other two. The get and free buttons
 * apply the choice at once, while the advert button does so only after an earned reward. Applying
 * makes the model announce the disappearance and then sends the choice over the bus.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Shows the one apply button that fits the selected kind, and hands the choice to the site when it is pressed.</summary>
public sealed class ApplyButtonsUpgradeUIView : UpgradeUIView
{
    [Authored, FillsItself] private readonly AdvertisedApplyButton _advertisedButton = null!;
    [Authored, FillsItself] private readonly GetApplyButton _getButton = null!;
    [Authored, FillsItself] private readonly FreeApplyButton _freeButton = null!;

    /// <summary>Stands in the buttons' place until a kind is selected.</summary>
    [Authored] private readonly SceneObject _hint = null!;

    /// <summary>
    /// Each enabling starts without a selection: null shows the hint and switches all three buttons
    /// off.
    /// </summary>
    public override void OnInitedEnable() => Show(null);

    public override void OnSubscribeEvents()
    {
        Model.OnAdvertisedButton += OnAdvertisedButton;
        Model.OnGetButton += OnGetButton;
        Model.OnFreeButton += OnFreeButton;
        _advertisedButton.OnPress += ShowAdvert;
        _getButton.OnPress += Apply;
        _freeButton.OnPress += Apply;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAdvertisedButton -= OnAdvertisedButton;
        Model.OnGetButton -= OnGetButton;
        Model.OnFreeButton -= OnFreeButton;
        _advertisedButton.OnPress -= ShowAdvert;
        _getButton.OnPress -= Apply;
        _freeButton.OnPress -= Apply;
    }

    private void OnAdvertisedButton() => Show(_advertisedButton);

    private void OnGetButton() => Show(_getButton);

    private void OnFreeButton() => Show(_freeButton);

    private void Show(BaseApplyButton? target)
    {
        _hint.SetActive(target is null);

        foreach (var button in (BaseApplyButton[])[_advertisedButton, _getButton, _freeButton])
        {
            if (button != target)
            {
                button.Deactivate();
            }
            else if (button.IsActive)
            {
                // Selecting another kind with the same button only bounces it. A change from free
                // to get instead switches the free button off and lets the get button appear.
                button.Bounce();
            }
            else
            {
                button.Activate();
                button.Appear();
            }
        }
    }

    private void ShowAdvert() => HobrineHandler.ShowReward(VantrelConfig.REW_RVO_TURRET, isEarned =>
    {
        // The answer comes after the advert, when this view may no longer be running; then nothing
        // is applied.
        if (isEarned && IsRunning)
            Apply();
    });

    private void Apply()
    {
        Model.CallDisappearEvent();
        // The "!" checks nothing at run time, so Data has to be set before a button can be
        // pressed.
        EventHolder<UIEvents.OnUpgradeGet>.CallEvent(new(Model.ID, Model.Data!));
    }
}
