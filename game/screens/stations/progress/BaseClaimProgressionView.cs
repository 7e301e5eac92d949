/*
 * Switches a claim button on when the model offers the claim, and off for each other look of the
 * panel. The offer comes either straight from the controller or at the end of the widening blend.
 * A press goes out on the event bus as a new TClaim, so the sealed variants differ only in that
 * type.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Shows the claim button while the work can be claimed. A press raises <typeparamref name="TClaim"/>.</summary>
public abstract class BaseClaimProgressionView<TClaim> : ToolProgressionView where TClaim : class, new()
{
    [Authored, FillsItself] private readonly ToolClaimButton _clickReceiver = null!;
    [Authored] private readonly UiRect _claimButton = null!;

    private BounceScaler _claimButtonScaler = null!;

    public override void OnInitializing()
    {
        _claimButtonScaler = new BounceScaler(_claimButton);
        // Hide stops the scaler, so the scaler has to exist first.
        Hide();
    }

    public override void OnSubscribeEvents()
    {
        Model.OnActivateClaim += OnActivateClaim;
        Model.OnBlendComplete += Hide;
        Model.OnProgressRestore += Hide;
        Model.OnClaimRestore += Hide;
        _clickReceiver.OnPress += OnClick;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnActivateClaim -= OnActivateClaim;
        Model.OnBlendComplete -= Hide;
        Model.OnProgressRestore -= Hide;
        Model.OnClaimRestore -= Hide;
        _clickReceiver.OnPress -= OnClick;
        // Also ends a running bounce, so the button doesn't stay visible once the view has stopped
        // listening.
        Hide();
    }

    /// <summary>
    /// Only announces the press: the button stays until a model event hides it.
    /// </summary>
    private static void OnClick() => EventHolder<TClaim>.CallEvent(new());

    private void OnActivateClaim()
    {
        _claimButton.Object.SetActive(true);
        _claimButtonScaler.Bounce();
    }

    private void Hide()
    {
        _claimButtonScaler.Stop();
        _claimButton.Object.SetActive(false);
    }
}

public sealed class ClaimToolProgressionView : BaseClaimProgressionView<UpgradeToolEvents.OnClaimUpgrade>;

public sealed class ClaimWeaponProgressionView : BaseClaimProgressionView<UpgradeWeaponEvents.OnClaimUpgrade>;

public sealed class ClaimCraftProgressView : BaseClaimProgressionView<CraftEvent.OnClaimClick>;

public sealed class ToolClaimButton : BaseButton;
