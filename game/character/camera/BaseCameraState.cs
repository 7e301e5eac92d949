using Game.Events;

namespace Game.Core;

/// <summary>Makes a camera live as long as it is current.</summary>
public abstract class BaseCameraState(CameraController? camera) : BaseState
{
    /// <summary>What it hears meanwhile.</summary>
    protected Listeners Listeners { get; } = new();

    public override void Enter()
    {
        camera?.SetAsActivate();
        Listeners.Add();
    }

    public override void Exit()
    {
        camera?.SetAsDeactivate();
        Listeners.Remove();
    }
}

/// <summary>Leaves the view where it is.</summary>
public sealed class NoneCameraState() : BaseCameraState(null);

/// <summary>The wider view of a fight.</summary>
public sealed class AttackCameraState(CameraController camera) : BaseCameraState(camera);
