using System.Numerics;

namespace Engine;

/// <summary>
/// Finds ways round obstacles and steers agents along them. Where one can walk is up to the scene's
/// <see cref="NavGround"/>; without one, every way is a straight line.
/// </summary>
public sealed class Navigation
{
    private readonly World _world;
    private readonly Queue<(Vector3 Start, Vector3 End, Action<IReadOnlyList<Vector3>> Answer)> _questions = new();
    private readonly List<Vector3> _corners = [];
    private readonly List<Bounds> _updates = [];

    internal Navigation(World world)
    {
        _world = world;
        Crowd = new Crowd();
    }

    /// <summary>Collects updates until <see cref="Flush"/>, so that they apply together.</summary>
    public bool IsBatching { get; set; }

    internal Crowd Crowd { get; }

    internal NavGround? Ground { get; set; }

    /// <summary>The ways on the present ground, whose obstacles are looked up before its first use.</summary>
    private Ways? Ways
    {
        get
        {
            if (Ground is { IsScanned: false })
                Flush();

            return Ground?.Ways;
        }
    }

    /// <summary>
    /// Plans a way and hands over its corner points later, never inside this call. It leads to the nearest place that
    /// can be reached, and keeps to the height of the ground. Questions are answered in order, and all in the same list: copy what you keep.
    /// </summary>
    public void Plan(Vector3 start, Vector3 end, Action<IReadOnlyList<Vector3>> answer) => _questions.Enqueue((start, end, answer));

    /// <summary>
    /// Appends the corners of a way at once, both ends included; without free ground, only the start. It can cost a
    /// millisecond: in a game, prefer <see cref="Plan"/>.
    /// </summary>
    public void Trace(Vector3 start, Vector3 end, List<Vector3> corners)
    {
        if (Ways is { } ways)
            ways.Trace(start, end, corners);
        else
            corners.AddRange([start, end]);
    }

    /// <summary>Where a way from the start to the end would stop, without working the way out.</summary>
    public Vector3 NearestReachable(Vector3 start, Vector3 end) =>
        Ways is { } ways && ways.Reachable(start, end) is >= 0 and var cell ? ways.EndAt(cell, end) : end.Flat();

    /// <summary>
    /// Looks for obstacles in a box anew once this frame is over, so that a collider may still be switched after the call.
    /// </summary>
    public void UpdateArea(Bounds area) => _updates.Add(area);

    /// <summary>Carries out all updates that wait, now.</summary>
    public void Flush()
    {
        if (Ground is not null && _updates.Count > 0)
        {
            foreach (var area in _updates)
                Ground.Scan(area);

            Ground.Ways.OnGroundChanged();
        }

        _updates.Clear();
    }

    /// <summary>Moves every agent by one step. Working out new ways is spread over the steps.</summary>
    internal void Steer(float seconds)
    {
        if (Ways is { } ways)
            ways.Fields.Budget = 1;

        Crowd.Steer(Ways, seconds);
    }

    /// <summary>Answers one question in a frame.</summary>
    internal void Answer()
    {
        if (!_questions.TryDequeue(out var question))
            return;

        var (start, end, answer) = question;
        _corners.Clear();
        Trace(start, end, _corners);
        _world.Log.Guard((corners: _corners, answer), static plan => plan.answer(plan.corners));
    }

    internal void ApplyUpdates()
    {
        if (!IsBatching)
            Flush();
    }
}
