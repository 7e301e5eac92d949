using Game.Events;

namespace Game.Entity;

/// <summary>
/// One flight of the camera to something and back, during which the player can't steer. It has an object of its own, which
/// lives until the camera is back: a broken lootable that started it is gone before then.
/// </summary>
internal sealed class CameraTour(Action? onArrival, Action? onReturn) : Component
{
    private Listeners _listeners = null!;

    public static CameraTour Show(Transform target, Action? onArrival = null, Action? onReturn = null)
    {
        var tour = Leave(onArrival, onReturn);
        EventHolder<CameraEvents.OnCameraTutorialFocus>.CallEvent(new(target, IsReversed: true));
        return tour;
    }

    public static CameraTour ShowGroup(IReadOnlyList<Transform> targets, Action? onReturn = null)
    {
        var tour = Leave(onArrival: null, onReturn);
        EventHolder<CameraEvents.OnCameraGroupTutorialFocus>.CallEvent(new(targets, IsReversed: true));
        return tour;
    }

    protected override void OnCreate() => _listeners = new Listeners()
        .On<CameraEvents.OnTaskTargetObserving>(_ => onArrival?.Invoke())
        .On<TaskEvents.Observe.OnTaskObserveComplete>(_ => OnReturn());

    protected override void OnEnable() => _listeners.Add();

    protected override void OnDisable() => _listeners.Remove();

    private static CameraTour Leave(Action? onArrival, Action? onReturn)
    {
        EventHolder<UIEvents.OnJoysticHide>.CallEvent(new());
        EventHolder<InputEvents.OnDeactivateInput>.CallEvent(new());
        EventHolder<CameraEvents.OnTutorialObserve>.CallEvent(new());

        var tour = new SceneObject(GameStatics.World, "Camera tour").Add(new CameraTour(onArrival, onReturn));
        GameStatics.World.Objects.Place(tour.Object);
        return tour;
    }

    private void OnReturn()
    {
        Object.DestroyNow();
        EventHolder<InputEvents.OnActivateInput>.CallEvent(new());
        onReturn?.Invoke();
    }
}
