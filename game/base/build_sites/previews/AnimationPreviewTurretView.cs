/*
 * Fires animator triggers when the preview model changes its mode. Building and upgrading share
 * the "Building" trigger, so a change to that clip's transition affects both, while the claim has
 * its own.
 */
namespace Game.Entity;

/// <summary>Plays the clips of building and of the claim.</summary>
public sealed class AnimationPreviewTurretView : PreviewObjectView
{
    [Authored, FillsItself] private readonly Animator _previewAnimator = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnBuildingModeSet += PlayBuilding;
        Model.OnUpgradeModeSet += PlayBuilding;
        Model.OnClaim += PlayClaim;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnBuildingModeSet -= PlayBuilding;
        Model.OnUpgradeModeSet -= PlayBuilding;
        Model.OnClaim -= PlayClaim;
    }

    private void PlayBuilding() => _previewAnimator.Trigger("Building");

    private void PlayClaim() => _previewAnimator.Trigger("Claim");
}
