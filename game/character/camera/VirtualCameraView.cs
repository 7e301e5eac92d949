namespace Game.Entity;

/// <summary>Raises its camera above all others while it is active.</summary>
public sealed class VirtualCameraView : CameraView
{
    private const int _livePriority = 10;
    private const int _idlePriority = 1;

    /// <summary>Empty until a camera is lent to this view.</summary>
    [Authored, FillsItself] private VirtualCamera? _camera;

    private int _priority = _idlePriority;

    public override void OnSubscribeEvents()
    {
        Model.OnActivate += OnActivate;
        Model.OnDeactivate += OnDeactivate;
        Model.OnVirtualCameraSet += OnVirtualCameraSet;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnActivate -= OnActivate;
        Model.OnDeactivate -= OnDeactivate;
        Model.OnVirtualCameraSet -= OnVirtualCameraSet;
    }

    private void OnActivate() => SetPriority(_livePriority);

    private void OnDeactivate() => SetPriority(_idlePriority);

    private void OnVirtualCameraSet(VirtualCamera camera)
    {
        // The next site may be paid for while the view still rests on the last one.
        var priority = _priority;
        SetPriority(_idlePriority);
        _camera = camera;
        SetPriority(priority);
    }

    private void SetPriority(int priority)
    {
        _priority = priority;

        if (_camera.IsAlive())
            _camera.Priority = priority;
    }
}
