namespace Dev.Journeys;

/// <summary>The arrows that run along the ground, as far as they are on the screen.</summary>
public sealed class Trail(Session session, Walker walker)
{
    /// <summary>Seconds until they run again: so long he goes on without them.</summary>
    private const double Pause = 1;

    private Vector3 _end;
    private double _seenAt = double.NegativeInfinity;

    /// <summary>One step past the last arrow. Null without arrows.</summary>
    public Vector3? End
    {
        get
        {
            if (Arrows.MaxBy(arrow => walker.DistanceTo(arrow.Position)) is { } last)
                (_end, _seenAt) = (last.Position.Flat() + (last.Forward * GameConfig.Instance.WayPointer.PointsDistanceOffset), session.Seconds);

            return session.Seconds < _seenAt + Pause ? _end : null;
        }
    }

    private IEnumerable<Transform> Arrows => session.All<WayPoint>()
        .Select(arrow => arrow.Transform)
        .Where(arrow => arrow.LocalScale.X > 0 && session.World.Cameras.Shows(arrow.Position));
}
