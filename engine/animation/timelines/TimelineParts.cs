namespace Engine;

/// <summary>From <see cref="At"/> on, one camera shows the scene.</summary>
[Authored]
public sealed class TimelineShot
{
    /// <summary>Seconds.</summary>
    public float At { get; set; }

    public VirtualCamera Camera { get; set; } = null!;
}

/// <summary>Actions that run at one moment of a timeline.</summary>
[Authored]
public sealed class TimelineCue
{
    /// <summary>Seconds.</summary>
    public float At { get; set; }

    public List<WiredAction> Actions { get; set; } = [];
}
