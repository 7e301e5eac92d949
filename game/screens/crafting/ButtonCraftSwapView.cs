/*
 * Turns a press into one of two events, by the count that the model holds at that moment. The
 * slider's range, announced by the model, decides only the button's look.
 */
using Game.Events;

namespace Game.UI;

/// <summary>The craft button: orders the chosen count, or asks where to find what is missing for a single piece.</summary>
public sealed class ButtonCraftSwapView : CraftSwapView
{
    [Authored, FillsItself] private readonly CraftButton _craftButton = null!;
    [Authored, FillsItself] private readonly OfferButtonLook _look = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnSliderInit += OnSliderInit;
        _craftButton.OnPress += OnClick;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnSliderInit -= OnSliderInit;
        _craftButton.OnPress -= OnClick;
    }

    /// <summary>
    /// A maximum of 0 means that not even one piece can be made: 5 owned with 10 needed gives 5 /
    /// 10 = 0.
    /// </summary>
    private void OnSliderInit(int minimum, int maximum, int start) => _look.Show(isAffordable: maximum > 0);

    private void OnClick()
    {
        if (Model.ResourceCraftValue != 0)
            EventHolder<CraftEvent.OnResourcesSwapApply>.CallEvent(new(Model.ResourceCraftValue));
        else
            EventHolder<LootableEvents.OnLootableSearch>.CallEvent(new(Model.Input.Data, IgnoreLevel: false));
    }
}

public sealed class CraftButton : BaseButton;
