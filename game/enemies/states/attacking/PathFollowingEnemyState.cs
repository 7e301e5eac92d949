/*
 * Leads a wave enemy from path to path until none goes on, then asks for a target. Enter joins the
 * path that the controller gives for the enemy's position, and ContinuePath moves it on. The end
 * is remembered in model.IsPathCompleted, so an enemy that comes back later skips the walk and
 * asks at once. The answer arrives as an event and leads to TargetFollow or Await; an obstacle
 * seen on the way can raise the same events earlier.
 */
namespace Game.Entity;

/// <summary>Walks from point to point towards the vehicle, and looks out for characters on the way.</summary>
public sealed class PathFollowingEnemyState(
    BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler, PathController? pathController)
    : BaseTargetEnemyState(model, switcher, coroutineHandler)
{
    /// <summary>
    /// Set by JoinPath. It may still be null when Enter completes the path at once, so the answer
    /// has to lead out of this state before ContinuePath runs.
    /// </summary>
    private Path _currentPath = null!;
    private int _pointIndex;

    public override void Enter()
    {
        base.Enter();
        model.OnTargetDeterminated += OnTargetDeterminated;
        model.OnNullTargetDeterminated += OnNullTargetDeterminated;

        if (model.IsPathCompleted)
        {
            // The answer may switch the state within this call, so the handlers are subscribed
            // first and nothing follows it.
            CompletePath();
            return;
        }

        if (pathController is null)
            throw new InvalidOperationException($"{switcher.Object} belongs to a wave, but there is no path to walk. Add a {nameof(PathControllerInstaller)} to the scene.");

        JoinPath(pathController.GetPath(model.CallEnemyPositionRequestEvent()));
        model.CallStartMotionEvent();
    }

    public override void LogicUpdate()
    {
        // Replaces the base class's scan: with a target set, it checks that target instead of
        // looking for characters.
        model.CallCharacterOverlapEvent();

        // Unless it has just caught a character: the vehicle must not replace that target.
        if (switcher.CurrentState == this)
            model.CallObstacleOverlapEvent();
    }

    public override void LateLogicUpdate()
    {
        if (model.IsAITargetReachedEvent() || model.IsWayOverEvent())
            ContinuePath();
    }

    public override void Exit()
    {
        base.Exit();
        model.OnTargetDeterminated -= OnTargetDeterminated;
        model.OnNullTargetDeterminated -= OnNullTargetDeterminated;
    }

    private void JoinPath(Path path)
    {
        _currentPath = path;
        (var point, _pointIndex) = path.GetStartPoint(model.CallEnemyPositionRequestEvent());
        model.CallMoveToEvent(point);
    }

    private void ContinuePath()
    {
        var position = model.CallEnemyPositionRequestEvent();

        // Tries this path first, then another one from here, and only then ends the walk. The
        // index comes from the result and is not counted up, so a path may skip points.
        if (_currentPath.TryGetNextPathPoint(_pointIndex, position, out var next))
        {
            _pointIndex = next.Index;
            model.CallMoveToEvent(next.Point);
        }
        else if (pathController!.TryGetNextPath(position, _currentPath, out var path))
        {
            JoinPath(path);
        }
        else
        {
            CompletePath();
        }
    }

    private void CompletePath()
    {
        model.CleanAttackPlace();
        model.CallStopMoveEvent();
        model.CallTargetDeterminationEvent();
        // The state may have changed during the call above; the flag is on the model, so it still
        // counts at the next Enter.
        model.IsPathCompleted = true;
    }

    private void OnTargetDeterminated() => switcher.SetState(EnemyState.TargetFollow);

    private void OnNullTargetDeterminated() => switcher.SetState(EnemyState.Await);
}
