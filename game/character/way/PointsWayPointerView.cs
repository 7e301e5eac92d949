namespace Game.Entity;

/// <summary>Sets out arrows along a way and lets them pop up one after the other.</summary>
public sealed class PointsWayPointerView : WayPointerView
{
    private const float _retryDelay = 1;

    [Authored] private readonly WaypointPoolData _data = null!;
    [Authored, FillsItself] private readonly PoolParent _parent = null!;
    [Inject] private readonly InjectFabricaMethod _fabricaMethod = null!;

    private readonly List<Vector3> _path = [];
    private readonly List<WayPoint> _points = [];
    private WaypointsPoolObject _pool = null!;
    private Action _callShowCompleted = null!;
    private Tween _nextTry;

    private static WayPointerConfig Settings => GameConfig.Instance.WayPointer;

    /// <summary>
    /// Spreads points evenly over each part of a way, at most so far apart. Its corners stay, or the arrows would lead
    /// through walls.
    /// </summary>
    public static void CreateFixedDistancePath(IReadOnlyList<Vector3> corners, float gap, List<Vector3> path)
    {
        path.Clear();
        path.Add(corners[0]);

        for (var i = 1; i < corners.Count; i++)
        {
            var parts = (int)MathF.Ceiling(Vector3.Distance(corners[i - 1], corners[i]) / gap);

            for (var part = 1; part <= parts; part++)
                path.Add(Vector3.Lerp(corners[i - 1], corners[i], (float)part / parts));
        }
    }

    public override void OnInitializing()
    {
        _pool = new WaypointsPoolObject(_data, _parent, _fabricaMethod);
        _callShowCompleted = Model.CallPathShowCompletedEvent;
    }

    public override void OnSubscribeEvents()
    {
        Model.OnPathCompleted += OnPathCompleted;
        Model.OnCompleteLoop += Clear;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnPathCompleted -= OnPathCompleted;
        Model.OnCompleteLoop -= Clear;
    }

    private void OnPathCompleted(IReadOnlyList<Vector3> corners)
    {
        Clear();

        if (corners.Count < 2)
            World.Log.Warning("A path must contain at least two points!");

        CreateFixedDistancePath(corners, Settings.PointsDistanceOffset, _path);

        // He stands at the target, where an arrow would only cover its mark. Perhaps he walks on.
        if (_path.Count < 3)
        {
            _nextTry = World.Tweens.Call(_retryDelay, _callShowCompleted);
            return;
        }

        // No arrow at his feet, and none on the target.
        for (var i = 1; i < _path.Count - 1; i++)
            Put(i);

        _points[^1].OnShowComplete = _callShowCompleted;
    }

    private void Put(int place)
    {
        var point = _pool.GetPooledObject()!;
        var height = new Vector3(0, Settings.PointsYOffset, 0);
        point.Transform.SetPose(_path[place] + height, Maths.LookRotation(_path[place + 1] - _path[place]));
        _points.Add(point);
        point.PlayShowAnimation(Settings.PerPointDelay * _points.Count);
    }

    private void Clear()
    {
        _nextTry.Kill();

        foreach (var point in _points)
        {
            point.KillAnimation();
            _pool.SetPooledObject(point);
        }

        _points.Clear();
    }
}
