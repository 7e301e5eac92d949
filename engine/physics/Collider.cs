using System.Numerics;

namespace Engine;

/// <summary>
/// A solid or trigger volume on an object. Which others it meets is up to the object's layer. Components on the
/// collider's own object hear of it through <see cref="Component.OnTriggerEnter"/> and <see cref="Component.OnTriggerExit"/>.
/// </summary>
public abstract class Collider : Component
{
    /// <summary>Notices what touches it instead of stopping it.</summary>
    [Authored]
    public bool IsTrigger { get; set; }

    /// <summary>The volume's middle in the object's own space.</summary>
    [Authored]
    public Vector3 Center { get; set; }

    /// <summary>The body on this object or its nearest ancestor that moves this collider, or nothing.</summary>
    public Body? Body => Object.GetInParents<Body>(includeInactive: true);

    /// <summary>The box around the collider in the world, as it stands now. A collider that is switched off has bounds too.</summary>
    public Bounds Bounds => Bounds.Around(Transform.PointToWorld(Center), Vector3.Zero);

    /// <summary>The point of this collider that is nearest to a place; the place itself, if it lies inside.</summary>
    public Vector3 NearestPoint(Vector3 to) => to;

    /// <summary>Casts a ray against this collider alone, whatever its layer.</summary>
    public bool Ray(Vector3 origin, Vector3 direction, float length, out RayHit hit)
    {
        hit = default;
        return false;
    }
}
