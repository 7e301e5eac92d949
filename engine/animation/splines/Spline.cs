using System.Numerics;

namespace Engine;

/// <summary>A smooth way through points, measured so that a share of its length is a place on it.</summary>
public sealed class Spline : Component
{
    /// <summary>In this object's space.</summary>
    [Authored]
    public List<Vector3> Points { get; set; } = [];

    /// <summary>Runs from the last point back to the first.</summary>
    [Authored]
    public bool IsClosed { get; set; }

    /// <summary>What happens along the way. Group 0 holds one trigger a stop.</summary>
    [Authored]
    public List<SplineTriggerGroup> Triggers { get; set; } = [];

    /// <summary>Length in the world, in metres.</summary>
    public float Length => Points.Count;

    /// <summary>World position at a share (0 to 1) of the length.</summary>
    public Vector3 PositionAt(float fraction) => Points[(int)fraction];

    /// <summary>Direction of travel in the world at a share (0 to 1) of the length.</summary>
    public Vector3 DirectionAt(float fraction) => Points[(int)fraction].Direction();
}

[Authored]
public sealed record SplineTriggerGroup
{
    public List<SplineTrigger> Triggers { get; set; } = [];
}

/// <summary>Calls a public method of a component on the follower's object as it passes.</summary>
[Authored]
public sealed record SplineTrigger
{
    /// <summary>Share (0 to 1) of the length.</summary>
    public float At { get; set; }

    public string Call { get; set; } = "";
}
