namespace Engine;

/// <summary>A cylinder along the object's y axis with round ends.</summary>
public sealed class CapsuleCollider : Collider
{
    [Authored]
    public float Radius { get; set; } = 0.5f;

    /// <summary>From end to end, the round parts included.</summary>
    [Authored]
    public float Height { get; set; } = 2;
}
