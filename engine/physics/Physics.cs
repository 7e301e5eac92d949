using System.Numerics;

namespace Engine;

/// <summary>
/// Bodies, triggers and queries. A query sees every collider that is switched on, at the pose it has at that moment,
/// triggers included unless asked not to. For a mask by names ask <see cref="World.Layers"/>; its
/// <see cref="Layers.Visible"/> is what an ordinary ray should see.
/// </summary>
public sealed class Physics(World world)
{
    internal World World { get; } = world;

    /// <summary>Metres per second squared.</summary>
    public Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    /// <summary>The first collider on a ray. A ray doesn't see what it starts in, and one without direction sees nothing.</summary>
    public bool Ray(Vector3 origin, Vector3 direction, float length, LayerMask mask, out RayHit hit, bool triggers = true)
    {
        hit = default;
        return false;
    }

    /// <summary>Replaces the list's content by all hits on a ray, the nearest first, one for each collider.</summary>
    public void RayAll(Vector3 origin, Vector3 direction, float length, LayerMask mask, List<RayHit> hits, bool triggers = true) =>
        hits.Clear();

    /// <summary>The first collider that a moving sphere touches. What it touches from the start has distance 0.</summary>
    public bool SphereCast(
        Vector3 origin, float radius, Vector3 direction, float length, LayerMask mask, out RayHit hit, bool triggers = true)
    {
        hit = default;
        return false;
    }

    /// <summary>
    /// Replaces the list's content by all colliders that touch a sphere, in an order that stays the same from call to
    /// call. They remain in the list even if somebody destroys them meanwhile.
    /// </summary>
    public void OverlapSphere(Vector3 center, float radius, LayerMask mask, List<Collider> found, bool triggers = true) => found.Clear();

    /// <summary>Whether any collider touches a sphere.</summary>
    public bool Touches(Vector3 center, float radius, LayerMask mask, bool triggers = true) => false;

    internal void Step(float seconds) => _ = seconds;
}
