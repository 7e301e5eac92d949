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

public sealed class VisionZoneModel : BaseModel
{
    public event Action? OnRotateAroundStart;
    public event Action? OnRotateAroundComplete;
    public event Action? OnAppear;
    public event Action<Action?>? OnDisappear;
    public event Action<Action?>? OnDemonstrate;
    public event Action<Model?>? OnMeshUpdate;

    public void CallStartRotateAroundEvent() => OnRotateAroundStart?.Invoke();

    public void CallRotateAroundCompleteEvent() => OnRotateAroundComplete?.Invoke();

    public void CallAppearEvent() => OnAppear?.Invoke();

    public void CallDisappearEvent(Action? onComplete) => OnDisappear?.Invoke(onComplete);

    public void CallDemonstrateEvent(Action? onComplete) => OnDemonstrate?.Invoke(onComplete);

    public void CallMeshUpdateEvent(Model? mesh) => OnMeshUpdate?.Invoke(mesh);
}

public abstract class VisionZoneView : Initiable<VisionZoneModel>;

/// <summary>Gives the mark the outline of what is to be shown.</summary>
public sealed class MeshReplacerTileView : VisionZoneView
{
    [Authored, FillsItself] private readonly ModelRenderer _meshFilter = null!;

    public override void OnSubscribeEvents() => Model.OnMeshUpdate += OnMeshUpdate;

    public override void OnUnsubscribeEvents() => Model.OnMeshUpdate -= OnMeshUpdate;

    private void OnMeshUpdate(Model? mesh) => _meshFilter.Model = mesh;
}
