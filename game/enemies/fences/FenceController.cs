namespace Game.Entity;

/// <summary>How much of a fence is left.</summary>
public enum DestructionPreset { Full, Medium, Strongly, FullDestructed }

/// <summary>
/// A section of the fence round the yard. Enemies climb it, and everybody else has to go round. Each wave leaves less of
/// it; the last one of a territory lets it sink into the ground.
/// </summary>
public sealed class FenceController : BaseController<FenceModel, FenceView>
{
    /// <summary>It has stood like this for a while.</summary>
    public void InitPreset(DestructionPreset preset) => model.CallPresetInitEvent(preset);

    /// <summary>It breaks before everybody's eyes.</summary>
    public void SetPreset(DestructionPreset preset) => model.CallPresetSetEvent(preset);

    public void FullDestruct() => model.CallFullDestructEvent();

    /// <summary>Opens the way without a change to be seen.</summary>
    public void Rescan() => model.CallRescanEvent();

    /// <summary>Stands again. A fence that has been hidden must be activated before, or its views don't hear of it.</summary>
    public void Restore() => model.CallRestoredEvent();

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnDisappeared += Deactivate;
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnDisappeared -= Deactivate;
    }
}

public sealed class FenceModel : BaseModel
{
    public event Action<DestructionPreset>? OnPresetInit;
    public event Action<DestructionPreset>? OnPresetSet;
    public event Action<Model>? OnMeshSet;
    public event Action? OnMeshReplaceFX;
    public event Action? OnFullDestruct;
    public event Action? OnRescan;
    public event Action? OnDisappeared;
    public event Action? OnRestored;

    public void CallPresetInitEvent(DestructionPreset preset) => OnPresetInit?.Invoke(preset);

    public void CallPresetSetEvent(DestructionPreset preset) => OnPresetSet?.Invoke(preset);

    public void CallMeshSetEvent(Model mesh) => OnMeshSet?.Invoke(mesh);

    public void CallMeshReplaceFXEvent() => OnMeshReplaceFX?.Invoke();

    public void CallFullDestructEvent() => OnFullDestruct?.Invoke();

    public void CallRescanEvent() => OnRescan?.Invoke();

    public void CallDisappearedEvent() => OnDisappeared?.Invoke();

    public void CallRestoredEvent() => OnRestored?.Invoke();
}
