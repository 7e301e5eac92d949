namespace Game.Entity;

/// <summary>A way for enemies: two or more points, the one nearest to the vehicle first. They walk from the last to the first.</summary>
[Authored]
public sealed class Path
{
    private const float WidestOffset = 1.5f;

    public List<Transform> Points { get; init; } = [];

    /// <summary>Turns each point towards the next one, and the first one towards the target.</summary>
    public void Initialize(Transform target)
    {
        for (var i = 0; i < Points.Count; i++)
            Points[i].Rotation = Maths.LookRotation((i == 0 ? target : Points[i - 1]).Position - Points[i].Position);
    }

    /// <summary>Of the two nearest points, the one that is farther on.</summary>
    public Transform GetNearestPoint(Vector3 position) => Points[FindNearest(position)];

    public float GetNearestPointDistance(Vector3 position) => Vector3.Distance(GetNearestPoint(position).Position, position);

    /// <summary>Where to join the path from a place beside it.</summary>
    public (Vector3 Point, int Index) GetStartPoint(Vector3 currentPosition)
    {
        var index = FindNearest(currentPosition);
        return (Beside(Points[index], currentPosition), index);
    }

    /// <summary>False at the end of the path.</summary>
    public bool TryGetNextPathPoint(int previousPointIndex, Vector3 currentPosition, out (Vector3 Point, int Index) nextPoint)
    {
        var index = previousPointIndex - 1;
        nextPoint = index >= 0 ? (Beside(Points[index], currentPosition), index) : default;
        return index >= 0;
    }

    /// <summary>Each enemy keeps roughly to its own side of the path.</summary>
    private static Vector3 Beside(Transform point, Vector3 position)
    {
        var side = point.PointFromWorld(position).X >= 0 ? WidestOffset : -WidestOffset;
        return point.Position + (point.Right * point.Object.World.Random.Range(Math.Min(side, 0), Math.Max(side, 0)));
    }

    private int FindNearest(Vector3 position)
    {
        var (nearest, second) = (-1, -1);

        for (var i = 0; i < Points.Count; i++)
        {
            if (nearest < 0 || IsNearer(i, nearest))
                (nearest, second) = (i, nearest);
            else if (second < 0 || IsNearer(i, second))
                second = i;
        }

        return Math.Min(nearest, second);

        bool IsNearer(int one, int other) =>
            Vector3.DistanceSquared(Points[one].Position, position) < Vector3.DistanceSquared(Points[other].Position, position);
    }
}
