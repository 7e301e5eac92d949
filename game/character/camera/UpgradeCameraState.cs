namespace Game.Core;

/// <summary>The player pays at a build site. Time may stand still meanwhile, but the view goes on.</summary>
public sealed class UpgradeCameraState(CameraController camera, CameraBrain cameraBrain) : BaseCameraState(camera)
{
    public override void Enter()
    {
        base.Enter();
        cameraBrain.BlendClock = BlendClock.Frame;
    }

    public override void Exit()
    {
        base.Exit();
        cameraBrain.BlendClock = BlendClock.PhysicsStep;
    }
}
