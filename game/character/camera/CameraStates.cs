using Game.Events;

namespace Game.Core;

public sealed class CameraStateBundles(BaseCameraState state, CameraType type) : StatesBundle<BaseCameraState, CameraType>(state, type);

/// <summary>Makes a camera live as long as it is current.</summary>
public class BaseCameraState(CameraController? camera) : BaseState
{
    public override void Enter() => camera?.SetAsActivate();

    public override void Exit() => camera?.SetAsDeactivate();
}

public sealed class TutorialObserveCameraState(CameraController camera) : BaseCameraState(camera)
{
    private readonly CameraController _camera = camera;

    public override void Enter()
    {
        base.Enter();
        EventHolder<CameraEvents.OnCameraTutorialFocus>.AddListener(OnCameraTutorialFocus);
    }

    public override void Exit()
    {
        base.Exit();
        EventHolder<CameraEvents.OnCameraTutorialFocus>.RemoveListener(OnCameraTutorialFocus);
    }

    private void OnCameraTutorialFocus(CameraEvents.OnCameraTutorialFocus e) => _camera.ObserveObject(e.Target, e.IsReversed);
}
