namespace Game.Entity;

/// <summary>One of the level's cameras, of which one at a time is live. Its views give it motion, field of view and placement.</summary>
public sealed class CameraController : BaseController<CameraModel, CameraView>
{
    public void SetAsActivate() => model.CallActivateEvent();

    public void SetAsDeactivate() => model.CallDeactivateEvent();

    /// <summary>Replaces its virtual camera with another one, such as that of a build site.</summary>
    public void SetVirtualCamera(VirtualCamera camera) => model.CallVirtualCameraSetEvent(camera);

    /// <summary>Flies from the present view to something worth seeing.</summary>
    /// <param name="isReversed">Comes back to the player after a while.</param>
    public void ObserveObject(Transform target, bool isReversed) => ObserveObjectsGroup([target], isReversed);

    /// <summary>Like <see cref="ObserveObject"/>, but flies past several things.</summary>
    public void ObserveObjectsGroup(IReadOnlyList<Transform> targets, bool isReversed) => model.CallObjectsGroupObserveEvent(targets, isReversed);

    public void SetAt(Vector3 position, Quaternion rotation) => model.CallSetAtEvent(position, rotation);

    /// <param name="fov">Degrees from top to bottom.</param>
    /// <param name="duration">Seconds until a temporary change is taken back.</param>
    public void FOVIn(float fov, bool isTemporary, float duration) => model.CallFOVInEvent(fov, isTemporary, duration);

    public void FOVOut() => model.CallFOVOutEvent();
}

public abstract class CameraView : Initiable<CameraModel>;
