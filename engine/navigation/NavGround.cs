using System.Numerics;

namespace Engine;

/// <summary>
/// The flat ground of a scene on which agents find their way, centred on this object and at its height. Colliders on
/// the obstacle layers are in the way; <see cref="Navigation.UpdateArea"/> tells when one has come or gone.
/// </summary>
public sealed class NavGround : Component
{
    /// <summary>Along x and z.</summary>
    [Authored]
    public Vector2 Size { get; set; } = new(100, 100);

    [Authored]
    public LayerMask Obstacles { get; set; }

    /// <summary>How far the middle of an agent stays away from obstacles.</summary>
    [Authored]
    public float Margin { get; set; } = 0.4f;
}
