namespace Game.MiniGame;

/// <summary>One step in the lists of a <see cref="CutsceneAnimator"/>.</summary>
public abstract class CutsceneAction : Component
{
    public abstract void Execute();
}

public sealed class ChangeParent_CSAction : CutsceneAction
{
    [Authored] private readonly Transform _objectToChange = null!;
    [Authored] private readonly Transform _setToParent = null!;

    public override void Execute() => _objectToChange.SetToParent(_setToParent);
}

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

public sealed class SplineFollowerControll_CSAction : CutsceneAction
{
    [Authored] private readonly SplineFollower _splineFollower = null!;
    [Authored] private readonly bool _isEnable;

    public override void Execute() => _splineFollower.Enabled = _isEnable;
}
