namespace Dev.Journeys;

/// <summary>Taps for help, and looks where the camera goes.</summary>
public sealed class Lookout(Session session, Hand hand, Walker walker)
{
    /// <summary>Seconds after a tap in which the camera sets out, and for which he keeps in mind where it went.</summary>
    private const double Start = 0.5, Memory = 40;

    /// <summary>Metres from him to the middle of the picture while the camera follows him.</summary>
    private const float Ahead = 3;

    private double _askedAt = double.NegativeInfinity;
    private bool _isForResource;
    private bool _isWatching;
    private Vector3 _shown;

    /// <summary>With the resources that he asked for: none if he only wants to know where his task is.</summary>
    public event Action<Control, IReadOnlyList<ResourceData>>? Asked;

    /// <summary>Where the camera went when he last asked for a resource.</summary>
    public Vector3? Source => _isForResource ? Shown : null;

    /// <summary>Where the camera went when he last asked for the way.</summary>
    public Vector3? Way => _isForResource ? null : Shown;

    private Vector3? Shown => Now < _askedAt + Memory ? _shown : null;

    /// <summary>Seconds of play. An advert stops the camera, too.</summary>
    private double Now => session.World.Time.Now;

    /// <summary>The place in the middle of the picture.</summary>
    private Vector3 Middle
    {
        get
        {
            var (eye, direction) = session.World.Cameras.ScreenRay(session.World.Screen.Size / 2);
            return eye - (direction * eye.Y / direction.Y);
        }
    }

    /// <returns>Whether he could ask: in a fight the camera stays with him.</returns>
    public bool Ask(Control? control, IReadOnlyList<ResourceData> missing)
    {
        if (control is null || session.Find<CameraSMController>() is not { IsCameraFree: true })
            return false;

        Asked?.Invoke(control, missing);
        (_askedAt, _isForResource, _isWatching, _shown) = (Now, missing.Count > 0, true, Middle);
        return hand.Tap(control);
    }

    /// <returns>Whether the camera is away, or about to set out.</returns>
    public bool Watch()
    {
        var middle = Middle;

        // It flies there and back, so what it has shown is what was farthest from him.
        if (_isWatching && walker.DistanceTo(middle) > walker.DistanceTo(_shown))
            _shown = middle;

        var isAway = walker.DistanceTo(middle) > Ahead;
        _isWatching &= isAway || Now < _askedAt + Start;
        return isAway || _isWatching;
    }

    public void Forget() => _askedAt = double.NegativeInfinity;
}
