namespace Engine;

/// <summary>All that <see cref="TweenOptions"/> can say about a tween.</summary>
internal struct TweenSettings
{
    public TweenSettings() { }

    public Ease Ease;
    public Curve? Curve;
    public float Delay;
    public int Loops = 1;
    public LoopKind LoopKind;
    public bool IsRelative;
    public bool IsShared;
    public TweenClock Clock;
    public TweenPhase Phase;

    /// <summary>Whose tween it is; it ends with its target.</summary>
    public object? Target;
    public PresentUse Use;

    public Action? Started;
    public Action? Updated;
    public Action? Looped;
    public Action? Done;
}

/// <summary>How a tween gets to a moment on its time line.</summary>
internal enum TweenManner
{
    /// <summary>Passes everything on the way, and calls back.</summary>
    Play,

    /// <summary>Plays the present pass to its end and jumps over those that would follow.</summary>
    Complete,

    /// <summary>Runs no callbacks.</summary>
    Silent,
}
