using System.Numerics;

namespace Engine;

/// <summary>What an agent knows of its way: the next corner, and whether the end is in sight. Seen from above.</summary>
internal sealed class Route
{
    private const int StepsBetweenLooks = 8;
    private const float StuckSeconds = 1.5f;
    private const float StuckDistance = 2;

    private Vector3? _destination;
    private Vector3 _corner;
    private bool _isEndInSight;
    private bool _isExact;
    private bool _isUnderway;
    private bool _hasArrived;
    private int _untilLook;
    private float _nearest;
    private float _sinceNearer;

    /// <summary>Forgets the way and everything about it.</summary>
    public void Forget()
    {
        _destination = null;
        _untilLook = 0;
        (_isUnderway, _hasArrived) = (false, false);
    }

    /// <summary>True once, when the end of the way has been reached.</summary>
    public bool TakeArrival()
    {
        var hasArrived = _hasArrived;
        _hasArrived = false;
        return hasArrived;
    }

    /// <summary>Takes a new destination, or a slightly changed one.</summary>
    public void Begin(Vector3 destination)
    {
        (_isUnderway, _hasArrived) = (true, false);

        // A chasing agent names a slightly different place in every frame.
        if (_destination is { } former && Vector3.DistanceSquared(former, destination) < 0.1f)
            return;

        _destination = destination;
        _nearest = float.PositiveInfinity;
        _untilLook = 0;
    }

    /// <summary>The velocity that leads along the way.</summary>
    public Vector3 Follow(NavAgent agent, Vector3 position, Ways? ways, float seconds)
    {
        if (_untilLook-- <= 0 || (!_isEndInSight && Vector3.DistanceSquared(position, _corner) < 0.1f))
            Look(position, agent.Destination.Flat(), ways);

        var way = (_isExact ? agent.Destination.Flat() : _corner) - position;
        var distance = way.Length();
        var isThere = _isEndInSight && distance <= agent.ReachDistance;

        if (_isUnderway && _isEndInSight && (isThere || IsStuck(distance, seconds)))
        {
            _isUnderway = false;
            _hasArrived = true;
        }

        // Slows down over the last tenth of a second, so that it doesn't overshoot.
        return isThere ? Vector3.Zero : way.Direction() * Math.Min(agent.MaxSpeed, _isEndInSight ? distance * 10 : agent.MaxSpeed);
    }

    private void Look(Vector3 position, Vector3 destination, Ways? ways)
    {
        _untilLook = StepsBetweenLooks;
        var goal = ways?.Reachable(position, destination) ?? -1;

        if (goal < 0)
        {
            (_isExact, _isEndInSight) = (true, true);
            return;
        }

        var ahead = ways!.LookAhead(position, goal);
        _isEndInSight = ahead == goal;
        _isExact = _isEndInSight && ways.Grid.CellAt(destination) == goal;

        if (_isEndInSight)
            _corner = ways.EndAt(goal, destination);
        else if (ahead >= 0)
            _corner = ways.Grid.PlaceOf(ahead);
    }

    /// <summary>The agent is near its end, but has come no nearer for a while. Others may stand there.</summary>
    private bool IsStuck(float distance, float seconds)
    {
        _sinceNearer += seconds;

        if (distance < _nearest - 0.05f || distance > StuckDistance)
            (_nearest, _sinceNearer) = (distance, 0);

        return _sinceNearer > StuckSeconds;
    }
}
