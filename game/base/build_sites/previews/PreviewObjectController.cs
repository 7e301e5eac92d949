namespace Game.Entity;

/// <summary>Stands in for a turret while it is chosen, built or upgraded, and turns solid when it is claimed.</summary>
public sealed class PreviewObjectController : BaseController<PreviewObjectModel, PreviewObjectView>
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
        if (!model.IsOrientationBlock)
            model.CallRotateToDirectionEvent(direction);
    }

    public void SetBuildingMode() => model.CallBuildingModeSetEvent();

    public void SetUpgradeMode() => model.CallUpgradeModeSetEvent();

    public void Claim() => model.CallClaimEvent();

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
