namespace Engine;

[Authored]
public sealed class SplineTriggerGroup
{
    public List<SplineTrigger> Triggers { get; set; } = [];
}

/// <summary>Something that happens when a <see cref="SplineFollower"/> passes a place.</summary>
[Authored]
public sealed class SplineTrigger
{
    /// <summary>Share (0 to 1) of the length.</summary>
    public float At { get; set; }

    public List<WiredAction> Actions { get; set; } = [];
}
