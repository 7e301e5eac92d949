/*
 * Gives the site one handle on a turret's preview: calls from outside become events on the model,
 * and the views on the preview answer them. The claim makes a round trip. Claim goes out through
 * the model, a clip later calls the relay view, and the model's OnClaimed comes back here to be
 * passed on as the controller's own event.
 */
namespace Game.Entity;

/// <summary>Stands in for a turret while it is chosen, built or upgraded, and turns solid when it is claimed.</summary>
public sealed class PreviewObjectController : BaseController<PreviewObjectModel, PreviewObjectView>, IChecked
{
    /// <summary>The claim's clip has ended; the real turret may take over.</summary>
    public event Action? OnClaimed;

    public void SetToLocal(Transform point)
    {
        Transform.SetParent(point);
        Transform.LocalPosition = Vector3.Zero;

        if (!model.IsOrientationBlock)
            Transform.LocalRotation = Quaternion.Identity;
    }

    public void RotateToDirection(Vector3 direction)
    {
        // The same flag that spares the rotation in SetToLocal also holds back the event, so the
        // rotation view is not told.
        if (!model.IsOrientationBlock)
            model.CallRotateToDirectionEvent(direction);
    }

    public void SetBuildingMode() => model.CallBuildingModeSetEvent();

    public void SetUpgradeMode() => model.CallUpgradeModeSetEvent();

    public void Claim() => model.CallClaimEvent();

    /// <summary>
    /// Only the relay's Claimed raises the model's event, so without such a clip the site's claim
    /// routine would not get past its wait.
    /// </summary>
    void IChecked.Check(ContentCheck check) => check.That(
        _views.OfType<AnimationPreviewTurretView>().Any() && _views.OfType<TurretEventPreviewObjectView>().Any(relay => relay.IsToldOfClaim),
        nameof(_views), $"needs an {nameof(AnimationPreviewTurretView)}, and a {nameof(TurretEventPreviewObjectView)} beside an animator with a clip "
            + $"that calls {nameof(TurretEventPreviewObjectView.Claimed)}. The site would wait for its turret for ever.");

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnClaimed += PassOnClaimed;
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnClaimed -= PassOnClaimed;
    }

    private void PassOnClaimed() => OnClaimed?.Invoke();
}

public abstract class PreviewObjectView : Initiable<PreviewObjectModel>;
