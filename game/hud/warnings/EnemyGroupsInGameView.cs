namespace Game.UI;

/// <summary>Marks at the screen's edge, during an attack, where enemies stand out of view.</summary>
public sealed class EnemyGroupsInGameView : InGameView
{
    /// <summary>
    /// The least distance between the middles of two marks, in canvas units. Groups that lie closer share a mark.
    /// </summary>
    private const float MarkSpacing = 76;

    /// <summary>From the middle of a mark to the point of its arrow.</summary>
    private const float MarkReach = 46;

    [Authored] private readonly EnemyGroupWarningPoolData _poolData = null!;

    /// <summary>At the right edge. No mark covers them: it slides down below them.</summary>
    [Authored] private readonly List<UiRect> _buttons = [];
    [Authored, FillsItself] private readonly PoolParent _poolParent = null!;

    /// <summary>Where the marked groups would be on an endless canvas.</summary>
    private readonly List<Vector3> _outOfView = [];
    private EnemyGroupWarningPoolObject _pool = null!;
    private Queue<EnemyWarningController> _allInUse = null!;

    /// <summary>The parent of the marks covers the canvas.</summary>
    private UiRect _canvasRect => (UiRect)_poolParent.GetTransform();

    public override void OnInitializing()
    {
        _allInUse = new Queue<EnemyWarningController>(_poolData.DefaultCount);
        _pool = new EnemyGroupWarningPoolObject(_poolData, _poolParent);
    }

    public override void OnSubscribeEvents()
    {
        Model.OnEnemyGroupDeterminated += OnEnemyGroupDeterminated;
        Model.OnEnemyWarningClean += OnEnemyWarningClean;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnEnemyGroupDeterminated -= OnEnemyGroupDeterminated;
        Model.OnEnemyWarningClean -= OnEnemyWarningClean;
    }

    public override void OnInitedDisable() => OnEnemyWarningClean();

    private void OnEnemyGroupDeterminated(IReadOnlyList<Vector3> positions)
    {
        _outOfView.Clear();

        for (var i = 0; i < positions.Count; i++)
        {
            var viewport = World.Cameras.ToViewport(positions[i]);

            // A point behind the camera is projected to the opposite side of the screen.
            var place = Converter.ConvertWorldPositionToCanvas(positions[i], _canvasRect) * (viewport.Z < 0 ? -1 : 1);

            if (!IsInView(viewport) && !IsMarked(place))
                _outOfView.Add(place);
        }

        MatchMarks(_outOfView.Count);

        // There may be fewer marks than groups if the pool has no more.
        for (var i = 0; i < Math.Min(_outOfView.Count, _allInUse.Count); i++)
        {
            var mark = _allInUse.Dequeue();
            PointTo(_outOfView[i], mark);
            _allInUse.Enqueue(mark);
        }
    }

    private void OnEnemyWarningClean()
    {
        if (_allInUse is not null)
            MatchMarks(0);
    }

    private void MatchMarks(int wanted)
    {
        while (_allInUse.Count < wanted && _pool.GetPooledObject() is { } mark)
        {
            _allInUse.Enqueue(mark);
            mark.Activate();
        }

        while (_allInUse.Count > wanted)
            _pool.SetPooledObject(_allInUse.Dequeue());
    }

    private static bool IsInView(Vector3 viewport) => viewport is { X: >= 0 and <= 1, Y: >= 0 and <= 1, Z: > 0 };

    private bool IsMarked(Vector3 place)
    {
        foreach (var marked in _outOfView)
        {
            if (Vector3.Distance(AtEdge(marked), AtEdge(place)) < MarkSpacing)
                return true;
        }

        return false;
    }

    private Vector3 AtEdge(Vector3 place)
    {
        var limit = (_canvasRect.Size / 2) - new Vector2(GameConfig.Instance.UI.InGame.WarningOffset);
        return BelowButtons(new Vector3(Math.Clamp(place.X, -limit.X, limit.X), Math.Clamp(place.Y, -limit.Y, limit.Y), 0));
    }

    private Vector3 BelowButtons(Vector3 edge)
    {
        foreach (var button in _buttons)
        {
            if (!button.Object.IsActive)
                continue;

            var middle = _canvasRect.PointFromWorld(button.PointToWorld(new Vector3(button.Area.Centre, 0)));
            var reach = (button.Size / 2) + new Vector2(MarkReach);

            if (Math.Abs(edge.X - middle.X) < reach.X && Math.Abs(edge.Y - middle.Y) < reach.Y)
                edge.Y = middle.Y - reach.Y;
        }

        return edge;
    }

    private void PointTo(Vector3 place, EnemyWarningController mark)
    {
        var edge = AtEdge(place);
        var direction = (edge - place).Direction();
        mark.SetArrowDirection(new Vector2(direction.X, direction.Y));
        mark.SetAnchoredPosition(edge);
    }
}
