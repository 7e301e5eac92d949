namespace Game.Entity;

/// <summary>Looks for a way from the character to the target, and again each time the arrows have run along it.</summary>
public sealed class SeekerWayPointerView : WayPointerView
{
    [Inject] private readonly CharacterController _character = null!;

    private readonly List<WayBarrier> _barriers = [];
    private Action<IReadOnlyList<Vector3>> _onPlanned = null!;
    private Transform? _pathTarget;
    private int _openRequests;

    /// <summary>The goal was chosen while the ground was about to change: by now a gate may be open.</summary>
    private bool _isGoalUncertain;

    public override void OnInitializing() => _onPlanned = OnPlanned;

    public override void OnSubscribeEvents()
    {
        Model.OnStartLoop += OnStartLoop;
        Model.OnPathShowCompleted += Plan;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnStartLoop -= OnStartLoop;
        Model.OnPathShowCompleted -= Plan;
    }

    private void OnStartLoop(Transform target)
    {
        _pathTarget = target;
        Plan();
    }

    private void Plan()
    {
        if (!_pathTarget.IsAlive())
        {
            Model.CallCompleteLoopEvent();
            return;
        }

        var start = _character.GetPosition().Flat();
        var goal = FindGoal(start, _pathTarget.Position);
        _isGoalUncertain = AIHandler.IsRescanPending;
        _openRequests++;
        World.Navigation.Plan(start, IsBeside(start, goal) ? start : goal, _onPlanned);
    }

    /// <summary>
    /// He is there as soon as he stands about as near as a way can lead. The nearest free side of something solid may be
    /// another one, and the arrows would lead him round it.
    /// </summary>
    private bool IsBeside(Vector3 start, Vector3 goal)
    {
        var end = World.Navigation.NearestReachable(start, goal);
        return (goal - start).Flat().Length() <= (goal - end).Flat().Length() + GameConfig.Instance.WayPointer.PointsDistanceOffset;
    }

    /// <summary>An answer takes a frame or more. By then the task may be done, or want something else.</summary>
    private void OnPlanned(IReadOnlyList<Vector3> path)
    {
        if (--_openRequests > 0 || !Model.IsLooped)
            return;

        // After a load, the gaps that were opened earlier are still closed to the ways for a moment.
        if (_isGoalUncertain || AIHandler.IsRescanPending)
            Plan();
        else
            Model.CallPathCompletedEvent(path);
    }

    /// <summary>The target, or the barrier that has to be broken on the way to it.</summary>
    private Vector3 FindGoal(Vector3 start, Vector3 target)
    {
        if (WayBarrier.IsReachable(World, start, target))
            return target;

        _barriers.Clear();
        World.Objects.FindAll(_barriers);

        foreach (var barrier in _barriers)
        {
            if (barrier.Borders(target) && barrier.Borders(start))
                return barrier.Transform.Position;
        }

        return target;
    }
}
