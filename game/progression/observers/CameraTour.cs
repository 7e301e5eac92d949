using Game.Events;

namespace Game.Entity;

/// <summary>Flies the camera to something and back. The player can't steer meanwhile.</summary>
internal sealed class CameraTour
{
    private readonly Listeners _listeners;
    private Action? _onArrival;
    private Action? _onReturn;

    public CameraTour() => _listeners = new Listeners()
        .On<CameraEvents.OnTaskTargetObserving>(_ => _onArrival?.Invoke())
        .On<TaskEvents.Observe.OnTaskObserveComplete>(_ => OnReturn());

    public bool IsUnderWay { get; private set; }

    public void Show(Transform target, Action? onArrival = null, Action? onReturn = null)
    {
        Leave(onArrival, onReturn);
        EventHolder<CameraEvents.OnCameraTutorialFocus>.CallEvent(new(target, IsReversed: true));
    }

    public void ShowGroup(IReadOnlyList<Transform> targets, Action? onReturn = null)
    {
        Leave(onArrival: null, onReturn);
        EventHolder<CameraEvents.OnCameraGroupTutorialFocus>.CallEvent(new(targets, IsReversed: true));
    }

    /// <summary>Stops listening, for an owner that goes away during the flight.</summary>
    public void Cancel()
    {
        IsUnderWay = false;
        _listeners.Remove();
    }

    private void Leave(Action? onArrival, Action? onReturn)
    {
        (IsUnderWay, _onArrival, _onReturn) = (true, onArrival, onReturn);
        EventHolder<UIEvents.OnJoysticHide>.CallEvent(new());
        EventHolder<InputEvents.OnDeactivateInput>.CallEvent(new());
        EventHolder<CameraEvents.OnTutorialObserve>.CallEvent(new());
        _listeners.Add();
    }

    private void OnReturn()
    {
        Cancel();
        EventHolder<InputEvents.OnActivateInput>.CallEvent(new());
        _onReturn?.Invoke();
    }
}
