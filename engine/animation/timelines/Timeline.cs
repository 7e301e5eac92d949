namespace Engine;

/// <summary>
/// Plays a directed scene: moves objects, cuts from camera to camera, and has others act at set times, be it an animator,
/// a sound or a door. At its end it stays there.
/// </summary>
/// <example><code>
/// "Timeline": {
///   "playsOnEnable": true,
///   "moves": [{ "who": "Truck", "keys": [{ "at": 0, "position": [0, 0, -20] }, { "at": 3, "position": [0, 0, 0] }] }],
///   "shots": [{ "at": 0, "camera": "Wide" }, { "at": 2, "camera": "Close" }],
///   "cues": [{ "at": 3, "actions": [{ "on": "Driver", "do": "Animator.Trigger", "with": "Open" }] }],
/// }
/// </code></example>
public sealed class Timeline : Component
{
    private double _reached;
    private double _end;

    /// <summary>Begins each time the object becomes active.</summary>
    [Authored]
    public bool PlaysOnEnable { get; set; }

    /// <summary>Plays on while the game is paused.</summary>
    [Authored]
    public bool UsesRealTime { get; set; }

    [Authored]
    public List<TimelineMove> Moves { get; set; } = [];

    /// <summary>Cameras that take turns: each is switched on for its shot. Author them switched off.</summary>
    [Authored]
    public List<TimelineShot> Shots { get; set; } = [];

    [Authored]
    public List<TimelineCue> Cues { get; set; } = [];

    /// <summary>Seconds that it lasts at least; it never ends before its last key, shot or cue.</summary>
    [Authored]
    public double Length { get; set; }

    /// <summary>Seconds since the beginning; never beyond <see cref="Duration"/>.</summary>
    public double Time { get; private set; }

    public double Duration => Moves.SelectMany(move => move.Keys).Select(key => key.At)
        .Concat(Shots.Select(shot => shot.At))
        .Concat(Cues.Select(cue => cue.At))
        .Select(static at => (double)at)
        .Append(Length)
        .Max();

    public bool IsPlaying { get; private set; }

    /// <summary>Plays from the beginning. What happens at its very start has happened when the call returns.</summary>
    public void Play()
    {
        Time = 0;
        _reached = double.NegativeInfinity;
        _end = Duration;
        IsPlaying = true;
        Show(0);
    }

    /// <summary>Stands still; the time stays as it is.</summary>
    public void Stop() => (IsPlaying, _reached) = (false, double.PositiveInfinity);

    protected internal override void OnEnable()
    {
        World.Animation.Add(this);

        if (PlaysOnEnable)
            Play();
    }

    protected internal override void OnDisable()
    {
        World.Animation.Remove(this);
        Stop();
    }

    internal void Advance()
    {
        if (!IsPlaying)
            return;

        Time = Math.Min(Time + (UsesRealTime ? World.Time.RealDelta : World.Time.FrameDelta), _end);
        IsPlaying = Time < _end;
        Show(Time);
    }

    private void Show(double time)
    {
        var since = _reached;
        _reached = time;

        foreach (var move in Moves)
            move.Show((float)time);

        foreach (var shot in Shots)
        {
            if (shot.At > since && shot.At <= time)
                CutTo(shot);
        }

        // A cue that plays or stops the timeline ends this pass.
        foreach (var cue in Cues)
        {
            if (cue.At > since && cue.At <= time && _reached == time)
                Act(cue);
        }
    }

    private void CutTo(TimelineShot shot)
    {
        shot.Camera.Object.SetActive(true);

        foreach (var other in Shots)
        {
            if (other.Camera != shot.Camera)
                other.Camera.Object.SetActive(false);
        }

        World.Cameras.Cut();
    }

    private void Act(TimelineCue cue)
    {
        foreach (var action in cue.Actions)
            World.Log.Guard(action, static action => action.Run());
    }
}
