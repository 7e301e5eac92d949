namespace Game.Entity;

/// <summary>
/// A flat mark on the ground that shows how far something reaches. Activate it before it appears; it is up to you to
/// deactivate it once it has gone.
/// </summary>
public sealed class VisionZoneController : BaseController<VisionZoneModel, VisionZoneView>
{
    public void StartRotateAround() => model.CallStartRotateAroundEvent();

    public void CompleteRotateAround() => model.CallRotateAroundCompleteEvent();

    public void Appear() => model.CallAppearEvent();

    /// <param name="onComplete">Not called if the mark appears again meanwhile.</param>
    public void Disappear(Action? onComplete) => model.CallDisappearEvent(onComplete);

    /// <summary>Appears, sweeps once around, and goes.</summary>
    public void Demonstrate(Action? onComplete) => model.CallDemonstrateEvent(onComplete);

    public void UpdateMesh(Model? mesh) => model.CallMeshUpdateEvent(mesh);
}

public abstract class VisionZoneView : Initiable<VisionZoneModel>;
