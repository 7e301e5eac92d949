namespace Engine;

[Flags]
public enum Axes
{
    None = 0,
    X = 1,
    Y = 2,
    Z = 4,
}

/// <summary>How an object follows a path.</summary>
public readonly record struct PathStyle
{
    /// <summary>Faces a point this far ahead, as a part of the whole way. 0 doesn't turn the object at all.</summary>
    public float LookAhead { get; init; }

    /// <summary>Axes along which the object stays where it is.</summary>
    public Axes LockPosition { get; init; }

    /// <summary>Angles that stay as they are. X and Z locked turn it about the vertical only.</summary>
    public Axes LockRotation { get; init; }
}
