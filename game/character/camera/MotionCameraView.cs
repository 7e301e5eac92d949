using Game.Events;

namespace Game.Entity;

/// <summary>
/// Flies to whatever is to be shown, seen as the player is usually seen, and back to him. Both flights begin with the view
/// that is on the screen and end exactly at the next one, so that the change of cameras doesn't show.
/// </summary>
public sealed class MotionCameraView : CameraView
{
    [Authored, FillsItself] private readonly VirtualCamera _camera = null!;

    /// <summary>The camera that follows the player.</summary>
    [Authored] private readonly VirtualCamera _followCamera = null!;

    // An interrupted flight leaves the camera half turned, so where it ends has to be known from the beginning.
    private CameraPose _authored;
    private Tween _flight;

    public override void OnInitializing()
    {
        _authored = _camera.Pose;
        Rest();
    }

    public override void OnSubscribeEvents() => Model.OnObjectsGroupObserve += OnObjectsGroupObserve;

    public override void OnUnsubscribeEvents()
    {
        Model.OnObjectsGroupObserve -= OnObjectsGroupObserve;
        _flight.Kill();
    }

    private void OnObjectsGroupObserve(IReadOnlyList<Transform> targets, bool isReversed)
    {
        _camera.Transform.SetParent(null);
        Show(World.Cameras.Pose);
        World.Cameras.Cut();
        Visit(targets, 0, isReversed);
    }

    private void Visit(IReadOnlyList<Transform> targets, int next, bool isReversed)
    {
        if (next < targets.Count)
        {
            var goal = _authored with { Position = targets[next].Position + _followCamera.FollowOffset };
            Fly(() => goal, () => Visit(targets, next + 1, isReversed));
            return;
        }

        // Before the notice, because a listener may send the camera elsewhere.
        if (isReversed)
            _flight = World.Tweens.Call(GameConfig.Instance.Camera.TaskObserveCamera.ObserveDuration, Return);

        EventHolder<CameraEvents.OnTaskTargetObserving>.CallEvent(new());
    }

    private void Return() => Fly(() => _followCamera.Pose, () =>
    {
        Rest();
        EventHolder<TaskEvents.Observe.OnTaskObserveComplete>.CallEvent(new());
    });

    private void Rest() => _camera.Transform.SetParent(_followCamera.Transform, keepWorldPose: false);

    /// <param name="goal">May move during the flight.</param>
    private void Fly(Func<CameraPose> goal, Action onArrival)
    {
        var settings = GameConfig.Instance.Camera.TaskObserveCamera;
        var start = _camera.Pose;
        var seconds = Vector3.Distance(start.Position, goal().Position) * settings.ObserveDurationPerDistance;

        _flight.Kill();
        _flight = World.Tweens
            .Float(0, 1, Math.Clamp(seconds, settings.ObserveDurationLimits.X, settings.ObserveDurationLimits.Y), part => Show(CameraPose.Blend(start, goal(), part)))
            .Ease(settings.ObserveCurve)
            .OnDone(onArrival);
    }

    private void Show(CameraPose pose)
    {
        _camera.Transform.SetPose(pose.Position, pose.Rotation);
        _camera.FieldOfView = pose.FieldOfView;
    }
}
