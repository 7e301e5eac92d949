using System.Numerics;

namespace Engine;

public sealed class BoxCollider : Collider
{
    [Authored]
    public Vector3 Size { get; set; } = Vector3.One;
}
