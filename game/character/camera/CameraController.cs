using Game.Events;

namespace Game.Entity;

/// <summary>One of the cameras that take turns. The live one has the highest priority.</summary>
public sealed class CameraController : Component
{
    private const int _livePriority = 10;
    private const int _idlePriority = 1;

    [Authored, FillsItself] private VirtualCamera _camera = null!;

    public void SetAsActivate() => _camera.Priority = _livePriority;

    public void SetAsDeactivate() => _camera.Priority = _idlePriority;

    public void SetVirtualCamera(VirtualCamera camera) => _camera = camera;

    /// <summary>Shows something, and then perhaps the player again.</summary>
    public void ObserveObject(Transform target, bool isReversed)
    {
        StopRoutines();
        Run(Observe(target, isReversed));
    }

    private IEnumerator<Wait> Observe(Transform target, bool isReversed)
    {
        _camera.FollowTarget = target;
        yield return Wait.Until(() => !World.Cameras.IsBlending);
        EventHolder<CameraEvents.OnTaskTargetObserving>.CallEvent(new());

        if (!isReversed)
            yield break;

        yield return Wait.Seconds(GameConfig.Instance.Camera.TaskObserveCamera.ObserveDuration);
        EventHolder<TaskEvents.Observe.OnTaskObserveComplete>.CallEvent(new());
    }
}
