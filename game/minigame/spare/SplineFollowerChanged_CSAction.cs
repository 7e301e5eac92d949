namespace Game.MiniGame;

/// <summary>Puts a follower at the start of another path.</summary>
public sealed class SplineFollowerChanged_CSAction : CutsceneAction
{
    [Authored] private readonly SplineFollower _splineFollower = null!;
    [Authored] private readonly Spline _targetSpline = null!;

    public override void Execute()
    {
        _splineFollower.Path = _targetSpline;
        _splineFollower.Restart();
    }
}
