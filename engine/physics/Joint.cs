using Jitter2.Dynamics.Constraints;

namespace Engine;

/// <summary>
/// Hangs this object's <see cref="Body"/> on another one, as a limb hangs on a trunk. The joint sits at the object's own
/// place and holds while both bodies tumble; the pose in which that begins is its middle.
/// </summary>
public sealed class Joint : Component
{
    [Authored]
    public Body? ConnectedTo { get; set; }

    /// <summary>Degrees by which the limb may swing to any side.</summary>
    [Authored]
    public float Swing { get; set; } = 40;

    /// <summary>Degrees by which it may turn about its own y axis, both ways.</summary>
    [Authored]
    public float Twist { get; set; } = 15;

    /// <summary>What holds the limb at present.</summary>
    internal Constraint[] Ties { get; set; } = [];

    protected internal override void OnEnable() => World.Physics.Bodies.Tumbling.Add(this);

    protected internal override void OnDisable() => World.Physics.Bodies.Tumbling.Remove(this);
}
