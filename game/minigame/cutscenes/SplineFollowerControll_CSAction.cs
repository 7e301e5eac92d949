/*
 * Switches a spline follower on or off as a cutscene step; with _isEnable left unset, it switches
 * it off.
 */
namespace Game.MiniGame;

public sealed class SplineFollowerControll_CSAction : CutsceneAction
{
    [Authored] private readonly SplineFollower _splineFollower = null!;
    [Authored] private readonly bool _isEnable;

    public override void Execute() => _splineFollower.Enabled = _isEnable;
}
