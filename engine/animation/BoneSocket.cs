using System.Numerics;

namespace Engine;

/// <summary>
/// Keeps its object on a bone of the figure above it: a gun in the hand, a tool on the back. The figure is the
/// nearest ancestor with an <see cref="Animator"/>, and the object is one of its direct children.
/// </summary>
public sealed class BoneSocket : Component
{
    [Authored]
    public string Bone { get; set; } = "";

    /// <summary>Place in the bone's space.</summary>
    [Authored]
    public Vector3 Offset { get; set; }

    /// <summary>Pitch, yaw and roll in the bone's space, in degrees.</summary>
    [Authored]
    public Vector3 Turn { get; set; }
}
