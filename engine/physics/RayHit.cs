using System.Numerics;

namespace Engine;

/// <summary>Where a ray or a cast sphere met a collider.</summary>
/// <param name="Point">On the collider's surface.</param>
/// <param name="Normal">Away from the surface.</param>
/// <param name="Distance">From the origin to the surface; for a sphere, as far as it could roll.</param>
public readonly record struct RayHit(Vector3 Point, Vector3 Normal, float Distance, Collider Collider)
{
    /// <summary>The object of the body that the collider belongs to, else the collider's own object.</summary>
    public SceneObject Object => Collider.Body?.Object ?? Collider.Object;
}
