namespace Game.Entity;

/// <summary>A jagged line that twitches between two moving points for a moment, also while the game is paused. Its object is off between strikes.</summary>
public sealed class LightningBolt : Component
{
    private const float SecondsPerTwitch = 0.06f;

    /// <summary>The object above the straight pieces of the glow, which come in their order from start to end.</summary>
    [Authored] private readonly Transform _glow = null!;

    /// <summary>The object above the pieces of the bright core, one for each piece of the glow.</summary>
    [Authored] private readonly Transform _core = null!;

    /// <summary>Only for a preview: each time the bolt is switched on, it strikes from here to its own place.</summary>
    [Authored] private readonly Transform? _coil;
    [Authored] private readonly float _seconds = 0.4f;

    /// <summary>Metres across the glow. The core is a third as wide.</summary>
    [Authored] private readonly float _width = 0.26f;

    /// <summary>Metres by which a bend strays from the straight line.</summary>
    [Authored] private readonly float _jaggedness = 0.35f;

    private readonly List<LineRenderer> _glowLines = [];
    private readonly List<LineRenderer> _coreLines = [];
    private Transform _start = null!;
    private double _endsAt;
    private double _twitchesAt;

    /// <summary>The enemy that the bolt is striking; nothing while the bolt is free.</summary>
    public Transform? End { get; private set; }

    /// <summary>The bolt has only just struck. Another one that jumps on from its end will fade together with it.</summary>
    public bool IsFresh => _endsAt - World.Time.RealNow > _seconds * 0.75f;

    public void Strike(Transform from, Transform to)
    {
        (_start, End, _endsAt) = (from, to, World.Time.RealNow + _seconds);
        Transform.SetPose(to.Position, Quaternion.Identity);
        Object.SetActive(true);
        Twitch(to);
    }

    protected override void OnCreate()
    {
        _glow.Object.GetAllInChildren(_glowLines, includeInactive: true);
        _core.Object.GetAllInChildren(_coreLines, includeInactive: true);
        _glowLines.ForEach(line => line.Widths = [_width]);
        _coreLines.ForEach(line => line.Widths = [_width / 3]);
    }

    protected override void OnEnable()
    {
        if (_coil is not null)
            Strike(_coil, Transform);
    }

    protected override void OnAfterFrame()
    {
        if (World.Time.RealNow >= _endsAt || End is not { Object.IsActive: true } || !_start.Object.IsActive)
            Object.SetActive(false);
        else if (World.Time.RealNow >= _twitchesAt)
            Twitch(End);
    }

    protected override void OnDisable() => End = null;

    private void Twitch(Transform end)
    {
        _twitchesAt = World.Time.RealNow + SecondsPerTwitch;
        Transform.Position = end.Position;
        var start = _start.Position - end.Position;
        var from = start;

        for (var i = 0; i < _glowLines.Count; i++)
        {
            var left = 1 - ((i + 1f) / _glowLines.Count);
            var to = left == 0 ? Vector3.Zero : (start * left) + new Vector3(Stray(), Stray(), Stray());
            (_glowLines[i].From, _glowLines[i].To) = (_coreLines[i].From, _coreLines[i].To) = (from, to);
            from = to;
        }
    }

    private float Stray() => World.Random.Range(-_jaggedness, _jaggedness);
}
