/*
 * Keeps one virtual camera active at a time by switching their objects, and leaves the blend
 * between them to the brain. IsSettled gates others: the helicopter intro ends on it, and
 * AimController takes input only while it holds. Aim target and field of view are changed on the
 * default camera, even while another one is current.
 */
namespace Game.MiniGame;

/// <summary>Switches between the camera behind the gun and others, and knows when the view has settled there.</summary>
[NamedInFull]
public sealed class CameraController : Component, IInstaller
{
    [Authored] private readonly VirtualCamera _defaultVirtualCamera = null!;
    [Authored, FillsItself] private readonly CameraBrain _brain = null!;

    /// <summary>Without one, the camera is turned like its object.</summary>
    [Authored] private readonly Transform? _defaultAimTarget;

    /// <summary>Seconds.</summary>
    [Authored] private readonly float _changeFOVTime = 0.5f;

    private VirtualCamera _currentCamera = null!;
    private float _defaultFOV;
    private Tween _zoom;

    public bool IsDefaultCamera => _currentCamera == _defaultVirtualCamera;

    public bool IsBlending => _brain.IsBlending;

    public bool IsSettled => IsDefaultCamera && !IsBlending;

    public void InstallBindings(Container container) => container.Bind<CameraController>().To(this);

    public void ChangeCamera(VirtualCamera changeTo)
    {
        // Off before on, so that passing the camera that is already current leaves it active.
        _currentCamera.Object.SetActive(false);
        _currentCamera = changeTo;
        _currentCamera.Object.SetActive(true);
    }

    public void ChangeCamera() => ChangeCamera(_defaultVirtualCamera);

    public void ChangeAimTarget(Transform? changeTo) => _defaultVirtualCamera.LookTarget = changeTo;

    public void ChangeAimTarget() => ChangeAimTarget(_defaultAimTarget);

    public void ChangeFOV(float targetFOV)
    {
        // Two zooms at once would both write the field of view. The new one starts from wherever
        // the old one stopped.
        _zoom.Kill();
        _zoom = World.Tweens.Float(_defaultVirtualCamera.FieldOfView, targetFOV, _changeFOVTime, degrees => _defaultVirtualCamera.FieldOfView = degrees);
    }

    public void ChangeFOV() => ChangeFOV(_defaultFOV);

    /// <summary>
    /// Keeps the field of view from before any zoom, for ChangeFOV without an argument to return
    /// to.
    /// </summary>
    protected override void OnCreate() => (_currentCamera, _defaultFOV) = (_defaultVirtualCamera, _defaultVirtualCamera.FieldOfView);

    /// <summary>
    /// A zoom still running would go on writing to the camera.
    /// </summary>
    protected override void OnDestroy() => _zoom.Kill();
}
