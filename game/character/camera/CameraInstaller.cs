namespace Game.Core;

/// <summary>The cameras of a scene, and the brain that leads the view from one to the next.</summary>
[Authored]
public sealed class CameraContainer
{
    public CameraBrain CameraBrain { get; set; } = null!;
    public CameraController FollowingCamera { get; set; } = null!;
    public CameraController AttackCamera { get; set; } = null!;
    public CameraController UpgradeCamera { get; set; } = null!;
    public CameraController TaskObserveCamera { get; set; } = null!;
    public CameraController TutorialObserveCamera { get; set; } = null!;
}

public sealed class CameraInstaller : Component, IInstaller
{
    [Authored] private readonly CameraContainer _cameraContainer = new();

    public void InstallBindings(Container container) => container.Bind<CameraContainer>().To(_cameraContainer);
}
