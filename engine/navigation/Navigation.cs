using System.Numerics;

namespace Engine;

/// <summary>
/// Finds ways round obstacles and steers agents along them. Where one can walk is up to the scene's
/// <see cref="NavGround"/>; without one, every way is a straight line.
/// </summary>
public sealed class Navigation(World world)
{
    internal World World { get; } = world;

    /// <summary>Collects updates until <see cref="Flush"/>, so that they apply together.</summary>
    public bool IsBatching { get; set; }

    /// <summary>
    /// Plans a way and hands over its corner points later, never inside this call. It leads to the nearest place that
    /// can be reached, and keeps to the height of the ground.
    /// </summary>
    public void Plan(Vector3 start, Vector3 end, Action<IReadOnlyList<Vector3>> answer)
    {
    }

    /// <summary>
    /// Looks for obstacles in a box anew once this frame is over, so that a collider may still be switched after the call.
    /// </summary>
    public void UpdateArea(Bounds area)
    {
    }

    /// <summary>Carries out all updates that wait, now.</summary>
    public void Flush()
    {
    }

    internal void Steer(float seconds) => _ = seconds;

    internal void Answer()
    {
    }

    internal void ApplyUpdates()
    {
    }
}
