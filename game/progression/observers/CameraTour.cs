using Game.Events;

namespace Game.Entity;

/// <summary>
/// One flight of the camera to something and back, during which the player can't steer. It has an object of its own, which
/// lives until the camera is back: a broken lootable that started it is gone before then.
/// </summary>
internal sealed class CameraTour(Action? onArrival, Action? onEnd) : Component
{
    private Listeners _listeners = null!;

    public static CameraTour Show(Transform target, Action? onArrival = null, Action? onEnd = null)
    {
        var tour = Leave(onArrival, onEnd);
        EventHolder<CameraEvents.OnCameraTutorialFocus>.CallEvent(new(target, IsReversed: true));
        return tour;
    }

    public static CameraTour ShowGroup(IReadOnlyList<Transform> targets, Action? onEnd = null)
    {
        var tour = Leave(onArrival: null, onEnd);
        EventHolder<CameraEvents.OnCameraGroupTutorialFocus>.CallEvent(new(targets, IsReversed: true));
        return tour;
    }

    protected override void OnCreate() => _listeners = new Listeners()
        .On<CameraEvents.OnTaskTargetObserving>(_ => onArrival?.Invoke())
        .On<TaskEvents.Observe.OnTaskObserveComplete>(_ => End(isBack: true))
        .On<CameraEvents.OnCameraTutorialFocus>(e => !e.IsReversed, _ => End(isBack: false));

    protected override void OnEnable() => _listeners.Add();

    protected override void OnDisable() => _listeners.Remove();

    private static CameraTour Leave(Action? onArrival, Action? onEnd)
    {
        EventHolder<UIEvents.OnJoysticHide>.CallEvent(new());
        EventHolder<InputEvents.OnDeactivateInput>.CallEvent(new());
        EventHolder<CameraEvents.OnTutorialObserve>.CallEvent(new());

        var tour = new SceneObject(GameStatics.World, "Camera tour").Add(new CameraTour(onArrival, onEnd));
        GameStatics.World.Objects.Place(tour.Object);
        return tour;
    }

    /// <param name="isBack">False if a view that stays has taken the camera, such as that of a lost wave. Its owner gives the steering back.</param>
    private void End(bool isBack)
    {
        Object.DestroyNow();

        if (isBack)
            EventHolder<InputEvents.OnActivateInput>.CallEvent(new());

        onEnd?.Invoke();
    }
}
