/*
 * Hides the claim button at the start of a build and shows it when the model reports completion. A
 * press goes out twice: to the game with the site's ID, then through the model to the controller,
 * which tells the panel's subscribers.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Offers the claim once the time is up.</summary>
public sealed class ClaimBuildingProgressView : BuildingProgressView
{
    [Authored, FillsItself] private readonly ClaimButton _claim = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnInit += _claim.Deactivate;
        Model.OnComplete += Offer;
        _claim.OnPress += Claim;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnInit -= _claim.Deactivate;
        Model.OnComplete -= Offer;
        _claim.OnPress -= Claim;
    }

    private void Offer()
    {
        _claim.Activate();
        EventHolder<TutorialEvents.OnTurretBuildingClaimAwait>.CallEvent(new());
    }

    private void Claim()
    {
        EventHolder<TurretEvents.OnBuildingClaimed>.CallEvent(new(Model.Data.ID));
        Model.CallClaimedEvent();
    }
}

public sealed class ClaimButton : BaseButton;
