namespace Game.Core;

/// <summary>The cameras of a scene.</summary>
[Authored]
public sealed class CameraContainer
{
    public CameraController FollowingCamera { get; set; } = null!;

    public CameraController AttackCamera { get; set; } = null!;

    public CameraController TutorialObserveCamera { get; set; } = null!;
}

public sealed class CameraInstaller : Component, IInstaller
{
    [Authored] private readonly CameraContainer _cameraContainer = new();

    public void InstallBindings(Container container) => container.Bind<CameraContainer>().To(_cameraContainer);
}
