namespace Dev.Journeys;

/// <summary>Steers the survivor round obstacles, a few frames at a time.</summary>
public sealed class Walker(Session session, Hand hand, RandomSource whims)
{
    /// <summary>Frames walked before the player thinks again.</summary>
    private const int Stride = 6;

    /// <summary>Strides without getting anywhere after which he steps aside.</summary>
    private const int StuckStrides = 4;

    private readonly List<Vector3> _corners = [];
    private int _stuck;

    public Vector3 Position => session.Find<CharacterController>()?.GetPosition().Flat() ?? Vector3.Zero;

    public float DistanceTo(Vector3 place) => Vector3.Distance(Position, place.Flat());

    /// <summary>Whether a way leads to within so many metres of a place.</summary>
    public bool CanReach(Vector3 place, float within) => Leads(Position, place, within);

    public bool Leads(Vector3 from, Vector3 to, float within) =>
        Vector3.Distance(session.World.Navigation.NearestReachable(from, to).Flat(), to.Flat()) <= within;

    /// <summary>Walks one stride towards a place, or stands still for as long if he is near enough.</summary>
    /// <returns>Whether he is there.</returns>
    public bool Approach(Vector3 place, float within = 0.5f)
    {
        if (DistanceTo(place) <= within)
        {
            Stand();
            return true;
        }

        var start = Position;
        _corners.Clear();
        session.World.Navigation.Trace(start, place, _corners);

        // The last step leads up to the thing itself, which the way keeps clear of.
        _corners.Add(place);
        var next = 1;

        for (var frame = 0; frame < Stride && DistanceTo(place) > within; frame++)
        {
            while (next < _corners.Count - 1 && DistanceTo(_corners[next]) < 0.3f)
                next++;

            hand.Steer((_corners[next] - Position).Flat().Direction());
        }

        _stuck = DistanceTo(start) < 0.15f ? _stuck + 1 : 0;

        if (_stuck >= StuckStrides)
            StepAside();

        return false;
    }

    /// <summary>Walks one stride straight on.</summary>
    public void Go(Vector3 direction)
    {
        for (var frame = 0; frame < Stride; frame++)
            hand.Steer(direction.Flat().Direction());
    }

    /// <summary>Stands still for the time of one stride.</summary>
    public void Stand()
    {
        hand.LetGo();
        session.Run(Stride * Session.Frame);
    }

    /// <summary>Also takes the thumb off the screen: after a film or a dialogue the joystick wants a new press.</summary>
    private void StepAside()
    {
        _stuck = 0;
        hand.LetGo();
        var way = whims.InCircle();
        Go(new Vector3(way.X, 0, way.Y));
    }
}
