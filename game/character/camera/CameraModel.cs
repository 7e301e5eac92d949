/*
 * Relays requests from a CameraController to the views of the same camera. Each Call method raises
 * its event at once and on the caller's stack, and does nothing while no view is subscribed, so an
 * early request is lost, not queued. What is live or shown is remembered by the views.
 */
namespace Game.Entity;

/// <summary>What one of the cameras is asked to do.</summary>
public sealed class CameraModel : BaseModel
{
    public event Action? OnActivate;

    public event Action? OnDeactivate;

    public event Action<VirtualCamera>? OnVirtualCameraSet;

    public event Action<IReadOnlyList<Transform>, bool>? OnObjectsGroupObserve;

    public event Action<Vector3, Quaternion>? OnSetAt;

    /// <summary>
    /// The last argument is a delay in seconds and counts only when the change is temporary.
    /// </summary>
    public event Action<float, bool, float>? OnFOVIn;

    public event Action? OnFOVOut;

    public void CallActivateEvent() => OnActivate?.Invoke();

    public void CallDeactivateEvent() => OnDeactivate?.Invoke();

    public void CallVirtualCameraSetEvent(VirtualCamera camera) => OnVirtualCameraSet?.Invoke(camera);

    public void CallObjectsGroupObserveEvent(IReadOnlyList<Transform> targets, bool isReversed) => OnObjectsGroupObserve?.Invoke(targets, isReversed);

    public void CallSetAtEvent(Vector3 position, Quaternion rotation) => OnSetAt?.Invoke(position, rotation);

    public void CallFOVInEvent(float fov, bool isTemporary, float duration) => OnFOVIn?.Invoke(fov, isTemporary, duration);

    public void CallFOVOutEvent() => OnFOVOut?.Invoke();
}
