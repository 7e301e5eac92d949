/*
 * Relays calls from the VisionZoneController to the views as events and keeps no state of its own,
 * so a view that subscribes late gets nothing replayed.
 */
namespace Game.Entity;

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

    /// <summary>
    /// The views have to run onComplete: with no subscriber it is dropped.
    /// </summary>
    public void CallDisappearEvent(Action? onComplete) => OnDisappear?.Invoke(onComplete);

    public void CallDemonstrateEvent(Action? onComplete) => OnDemonstrate?.Invoke(onComplete);

    public void CallMeshUpdateEvent(Model? mesh) => OnMeshUpdate?.Invoke(mesh);
}
