using System.Numerics;

namespace Engine;

/// <summary>
/// Bodies, triggers and queries. A query sees every collider that is switched on, at the pose it has at that moment,
/// triggers included unless asked not to. For a mask by names ask <see cref="World.Layers"/>; its
/// <see cref="Layers.Visible"/> is what an ordinary ray should see.
/// </summary>
public sealed class Physics
{
    private const float LongestCast = 1000;

    private readonly List<Collider> _near = new(256);
    private readonly Contacts _contacts;

    internal Physics(World world)
    {
        Bodies = new Bodies(world, Colliders);
        _contacts = new Contacts(world, Colliders);
    }

    /// <summary>Metres per second squared.</summary>
    public Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    internal ColliderIndex Colliders { get; } = new();

    internal Bodies Bodies { get; }

    /// <summary>Everything that moves in steps and shows a blend of them between.</summary>
    internal List<SteppedPose> Poses { get; } = [];

    /// <summary>The first collider on a ray. A ray doesn't see what it starts in, and one without direction sees nothing.</summary>
    public bool Ray(Vector3 origin, Vector3 direction, float length, LayerMask mask, out RayHit hit, bool triggers = true)
    {
        hit = default;
        direction = FindOnRay(origin, direction, length, mask, triggers);

        foreach (var collider in _near)
        {
            if (collider.Ray(collider.Shape, origin, direction, length, out var found) && (hit.Collider is null || found.Distance < hit.Distance))
                hit = found;
        }

        return hit.Collider is not null;
    }

    /// <summary>Replaces the list's content by all hits on a ray, the nearest first, one for each collider.</summary>
    public void RayAll(Vector3 origin, Vector3 direction, float length, LayerMask mask, List<RayHit> hits, bool triggers = true)
    {
        hits.Clear();
        direction = FindOnRay(origin, direction, length, mask, triggers);

        foreach (var collider in _near)
        {
            if (!collider.Ray(collider.Shape, origin, direction, length, out var hit))
                continue;

            // Inserted behind hits of equal distance, so that the sort is stable.
            var place = hits.Count;

            while (place > 0 && hits[place - 1].Distance > hit.Distance)
                place--;

            hits.Insert(place, hit);
        }
    }

    /// <summary>The first collider that a moving sphere touches. What it touches from the start has distance 0.</summary>
    public bool SphereCast(
        Vector3 origin, float radius, Vector3 direction, float length, LayerMask mask, out RayHit hit, bool triggers = true)
    {
        hit = default;
        direction = direction.Direction();

        if (direction == Vector3.Zero)
            return false;

        var sphere = WorldShape.Sphere(origin, radius);
        var way = direction * Math.Min(length, LongestCast);
        _near.Clear();
        Colliders.FindInBox(sphere.Bounds.With(sphere.Moved(way).Bounds), mask, triggers, _near);

        foreach (var collider in _near)
        {
            if (!ShapePairs.Sweep(sphere, way, collider.Shape, out var fraction, out var point, out var normal))
                continue;

            var distance = fraction * way.Length();

            if (hit.Collider is not null && distance >= hit.Distance)
                continue;

            hit = fraction > 0
                ? new RayHit(point, normal, distance, collider)
                : new RayHit(collider.Shape.NearestPoint(origin), -direction, 0, collider);
        }

        return hit.Collider is not null;
    }

    /// <summary>
    /// Replaces the list's content by all colliders that touch a sphere, in an order that stays the same from call to
    /// call. They remain in the list even if they are destroyed meanwhile.
    /// </summary>
    public void OverlapSphere(Vector3 center, float radius, LayerMask mask, List<Collider> found, bool triggers = true)
    {
        found.Clear();
        Colliders.FindInBox(Bounds.Around(center, new Vector3(radius * 2)), mask, triggers, found);
        var kept = 0;

        for (var i = 0; i < found.Count; i++)
        {
            if (found[i].Shape.TouchesSphere(center, radius))
                found[kept++] = found[i];
        }

        found.RemoveRange(kept, found.Count - kept);
    }

    /// <summary>Whether any collider touches a sphere.</summary>
    public bool Touches(Vector3 center, float radius, LayerMask mask, bool triggers = true)
    {
        OverlapSphere(center, radius, mask, _near, triggers);
        return _near.Count > 0;
    }

    internal void Dispose() => Bodies.Tumbling.Dispose();

    /// <summary>Drops the results of past searches: one collider among them would keep its whole unloaded scene in memory.</summary>
    internal void ForgetDestroyed()
    {
        _near.Clear();
        _contacts.ForgetDestroyed();
        Bodies.ForgetDestroyed();
    }

    internal void Step(float seconds)
    {
        Bodies.Step(seconds);
        _contacts.Step();
    }

    /// <summary>Lets transforms show where things are between the last two steps.</summary>
    internal void ShowPoses(float fraction)
    {
        foreach (var pose in Poses)
            pose.Show(fraction);
    }

    /// <summary>Puts everything back to where the last step has left it.</summary>
    internal void TakeBackPoses()
    {
        foreach (var pose in Poses)
            pose.TakeBack();
    }

    internal void OnLayerChanged(SceneObject changed)
    {
        foreach (var component in changed.Components)
        {
            if (component is Collider { IsListed: true } collider)
                Colliders.Relist(collider);
        }
    }

    private Vector3 FindOnRay(Vector3 origin, Vector3 direction, float length, LayerMask mask, bool triggers)
    {
        direction = direction.Direction();
        _near.Clear();

        if (direction != Vector3.Zero)
            Colliders.FindOnRay(origin, direction, length, mask, triggers, _near);

        return direction;
    }
}
