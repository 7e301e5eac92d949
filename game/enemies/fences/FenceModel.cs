/*
 * Carries events between the fence's controller and its views, so that neither needs to know the
 * other. It keeps no state: a view that isn't subscribed when an event is raised misses it for
 * good.
 */
namespace Game.Entity;

public sealed class FenceModel : BaseModel
{
    public event Action<DestructionPreset>? OnPresetInit;
    public event Action<DestructionPreset>? OnPresetSet;
    public event Action<Model>? OnMeshSet;
    public event Action? OnMeshReplaceFX;
    public event Action? OnFullDestruct;
    public event Action? OnRescan;
    /// <summary>
    /// Runs the other way: the sinking view raises it at the end, and the controller answers by
    /// deactivating the fence.
    /// </summary>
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
