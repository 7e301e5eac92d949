using System.Numerics;

namespace Engine;

/// <summary>
/// A solid or trigger volume on an object. Which others it meets is up to the object's layer. Components on the
/// collider's own object hear of it through <see cref="Component.OnTriggerEnter"/> and <see cref="Component.OnTriggerExit"/>.
/// </summary>
public abstract class Collider : Component
{
    // Kept, because shots are switched on and off all the time.
    private readonly Action _markChanged;

    protected Collider() => _markChanged = MarkChanged;

    /// <summary>Notices what touches it instead of stopping it.</summary>
    [Authored]
    public bool IsTrigger
    {
        get;
        set
        {
            field = value;

            if (IsListed)
                World.Physics.Colliders.Relist(this);
        }
    }

    /// <summary>The volume's middle in the object's own space.</summary>
    [Authored]
    public Vector3 Center
    {
        get;
        set
        {
            field = value;
            MarkChanged();
        }
    }

    /// <summary>The body on this object or its nearest ancestor that moves this collider, or nothing.</summary>
    public Body? Body => Object.GetInParents<Body>(includeInactive: true);

    /// <summary>The box around the collider in the world, as it stands now. A collider that is switched off has bounds too.</summary>
    public Bounds Bounds => Measure().Bounds;

    /// <summary>The volume when it was last brought up to date. Queries do that before they look.</summary>
    internal WorldShape Shape { get; private set; }

    /// <summary>The body when the volume was last brought up to date.</summary>
    internal Body? Mover { get; private set; }

    /// <summary>A new number each time the collider is switched on, so that its uses can be told apart; 0 while it is off.</summary>
    internal int Presence { get; set; }

    /// <summary>Where queries find the collider while it is switched on.</summary>
    internal ColliderTable? Table { get; set; }

    internal int Place { get; set; }

    internal bool IsListed => Table is not null;

    internal bool HasChanged { get; set; }

    /// <summary>The point of this collider that is nearest to a place; the place itself, if it lies inside.</summary>
    public Vector3 NearestPoint(Vector3 to) => Measure().NearestPoint(to);

    /// <summary>Casts a ray against this collider alone, whatever its layer.</summary>
    public bool Ray(Vector3 origin, Vector3 direction, float length, out RayHit hit) =>
        Ray(Measure(), origin, direction.Direction(), length, out hit);

    /// <summary>Casts a ray with a direction of length 1 against this collider's known volume.</summary>
    internal bool Ray(in WorldShape shape, Vector3 origin, Vector3 direction, float length, out RayHit hit)
    {
        hit = default;

        if (direction == Vector3.Zero || !ShapeRays.Ray(shape, origin, direction, out var distance, out var normal) || distance > length)
            return false;

        hit = new RayHit(origin + (direction * distance), normal, distance, this);
        return true;
    }

    internal void Update()
    {
        HasChanged = false;
        Shape = Measure();
        SetMover(Body);
    }

    protected internal override void OnEnable()
    {
        Transform.PoseChanged += _markChanged;
        World.Physics.Colliders.Add(this);
    }

    protected internal override void OnDisable()
    {
        Transform.PoseChanged -= _markChanged;
        World.Physics.Colliders.Remove(this);
        SetMover(null);
    }

    /// <summary>Call this when the pose or a size changes.</summary>
    internal void MarkChanged()
    {
        if (!IsListed || HasChanged)
            return;

        HasChanged = true;
        World.Physics.Colliders.Changed.Add(this);
    }

    /// <summary>The volume with its middle, turn and (positive) scale in the world.</summary>
    private protected abstract WorldShape Measure(Vector3 center, Quaternion rotation, Vector3 scale);

    private WorldShape Measure() =>
        Measure(Transform.PointToWorld(Center), Transform.Rotation, Vector3.Abs(Transform.WorldScale));

    private void SetMover(Body? mover)
    {
        if (Mover == mover)
            return;

        Mover?.Colliders.Remove(this);
        Mover = mover;
        Mover?.Colliders.Add(this);
    }
}
