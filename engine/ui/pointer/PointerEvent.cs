using System.Numerics;

namespace Engine;

/// <summary>What a finger is doing. The object is used again for the next event: read it, don't keep it.</summary>
public sealed class PointerEvent
{
    /// <summary>In screen units, origin bottom left.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>The movement since the last event of this finger.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Where the finger went down.</summary>
    public Vector2 PressPosition { get; internal set; }

    public float Wheel { get; internal set; }
}
