using System.Numerics;

namespace Engine;

/// <summary>
/// Place, turn and size in the parent's space. X points right, y up, z forward; a yaw of +90 degrees turns
/// forward into right. Setting a pose is a teleport; bodies are moved through <see cref="Body"/>.
/// </summary>
public class Transform
{
    private readonly List<Transform> _children = [];
    private Vector3 _localPosition;
    private Quaternion _localRotation = Quaternion.Identity;
    private Vector3 _localScale = Vector3.One;
    private Vector3 _localAngles;
    private bool _anglesKnown = true;
    private Matrix4x4 _matrix = Matrix4x4.Identity;
    private Quaternion _rotation = Quaternion.Identity;
    private bool _isStale = true;

    public SceneObject Object { get; private set; } = null!;

    public Transform? Parent { get; private set; }

    /// <summary>In order; in a canvas the last one is drawn on top.</summary>
    public IReadOnlyList<Transform> Children => _children;

    /// <summary><see cref="Children"/> as a list: a loop over it makes no garbage.</summary>
    internal List<Transform> ChildList => _children;

    public Transform Root => Parent?.Root ?? this;

    /// <summary>Differs from its former value once the world pose has changed since <see cref="Matrix"/> was last read.</summary>
    public int Version { get; private set; }

    /// <summary>Raised when the world pose changes, then not again until the pose has been read.</summary>
    internal event Action? PoseChanged;

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            _localPosition = value;
            MarkChanged();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            _localRotation = value;
            _anglesKnown = false;
            MarkChanged();
        }
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            _localScale = value;
            MarkChanged();
        }
    }

    /// <summary>Pitch, yaw and roll in degrees, 0 to 360. Changing one leaves the others alone.</summary>
    public Vector3 LocalAngles
    {
        get
        {
            if (!_anglesKnown)
            {
                _localAngles = Angles.FromRotation(_localRotation);
                _anglesKnown = true;
            }

            return _localAngles;
        }
        set
        {
            _localRotation = Angles.ToRotation(value);
            _localAngles = Angles.Wrap(value);
            _anglesKnown = true;
            MarkChanged();
        }
    }

    public Vector3 Position
    {
        get => Matrix.Translation;
        set => LocalPosition = Parent?.PointFromWorld(value) ?? value;
    }

    public Quaternion Rotation
    {
        get
        {
            Update();
            return _rotation;
        }
        set => LocalRotation = Parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    /// <summary>Pitch, yaw and roll in the world, in degrees.</summary>
    public Vector3 WorldAngles
    {
        get => Parent is null ? LocalAngles : Angles.FromRotation(Rotation);
        set
        {
            if (Parent is null)
                LocalAngles = value;
            else
                Rotation = Angles.ToRotation(value);
        }
    }

    /// <summary>The product of all scales from the root down; exact as long as scaled parents are not turned askew.</summary>
    public Vector3 WorldScale => Parent is null ? _localScale : Parent.WorldScale * _localScale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    /// <summary>From this transform's space to the world (row vectors).</summary>
    public Matrix4x4 Matrix
    {
        get
        {
            Update();
            return _matrix;
        }
    }

    public Vector3 PointToWorld(Vector3 local) => Vector3.Transform(local, Matrix);

    /// <summary>Scale included. Along a flattened axis the answer is 0.</summary>
    public Vector3 PointFromWorld(Vector3 world)
    {
        var inParent = Parent?.PointFromWorld(world) ?? world;
        return Divide(Vector3.Transform(inParent - _localPosition, Quaternion.Inverse(_localRotation)), _localScale);
    }

    public Vector3 DirectionToWorld(Vector3 local) => Vector3.Transform(local, Rotation);

    /// <summary>Turns a world direction into this space; its length is kept.</summary>
    public Vector3 DirectionFromWorld(Vector3 world) => Vector3.Transform(world, Quaternion.Inverse(Rotation));

    public void SetPose(Vector3 position, Quaternion rotation)
    {
        Rotation = rotation;
        Position = position;
    }

    /// <summary>
    /// Hangs this transform under another one, or frees it, with its world pose kept or its local pose reset. An object that
    /// is being destroyed stays where it is.
    /// </summary>
    public void SetParent(Transform? parent, bool keepWorldPose = true)
    {
        if (parent == Parent || Object.IsEnding)
            return;

        if (parent is not null && Holds(parent))
            throw new InvalidOperationException($"{Object} can't be hung below itself. Free {parent.Object} first.");

        var (position, rotation, scale) = (Position, Rotation, WorldScale);
        var before = Parent;
        before?._children.Remove(this);
        Parent = parent;
        parent?._children.Add(this);

        if (keepWorldPose)
        {
            SetPose(position, rotation);
            LocalScale = parent is null ? scale : Divide(scale, parent.WorldScale);
        }
        else
        {
            LocalPosition = Vector3.Zero;
            LocalRotation = Quaternion.Identity;
        }

        Settle();
        Object.World.Objects.OnParentChanged(Object, before);
    }

    /// <summary>This transform's place among its siblings.</summary>
    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null)
                return;

            Parent._children.Remove(this);
            Parent._children.Insert(Math.Clamp(value, 0, Parent._children.Count), this);
        }
    }

    /// <summary>Draws this element over its siblings.</summary>
    public void MoveToTop() => SiblingIndex = int.MaxValue;

    /// <summary>The other one is this transform or below it.</summary>
    public bool Holds(Transform other)
    {
        for (var at = other; at is not null; at = at.Parent)
        {
            if (at == this)
                return true;
        }

        return false;
    }

    internal void Attach(SceneObject owner) => Object = owner;

    /// <summary>Puts a new, sleeping transform below another one, its local pose unchanged.</summary>
    internal virtual void Hang(Transform? parent)
    {
        Parent = parent;
        parent?._children.Add(this);
        MarkChanged();
    }

    internal virtual void CopyPose(Transform original)
    {
        _localPosition = original._localPosition;
        _localRotation = original._localRotation;
        _localScale = original._localScale;
        _localAngles = original._localAngles;
        _anglesKnown = original._anglesKnown;
        MarkChanged();
    }

    internal void Detach()
    {
        Parent?._children.Remove(this);
        Parent = null;
    }

    /// <summary>Called when the parent has changed, before any hook runs.</summary>
    private protected virtual void Settle() { }

    /// <summary>Tells this transform and all below it that their world pose has to be computed anew.</summary>
    protected void MarkChanged()
    {
        Version++;

        if (_isStale)
            return;

        _isStale = true;
        PoseChanged?.Invoke();

        foreach (var child in _children)
            child.MarkChanged();
    }

    private void Update()
    {
        if (!_isStale)
            return;

        _matrix = Matrix4x4.CreateScale(_localScale) * Matrix4x4.CreateFromQuaternion(_localRotation);
        _matrix.Translation = _localPosition;
        _rotation = _localRotation;

        if (Parent is not null)
        {
            _matrix *= Parent.Matrix;
            _rotation = Quaternion.Normalize(Parent.Rotation * _localRotation);
        }

        _isStale = false;
    }

    private static Vector3 Divide(Vector3 value, Vector3 scale) => new(
        scale.X == 0 ? 0 : value.X / scale.X,
        scale.Y == 0 ? 0 : value.Y / scale.Y,
        scale.Z == 0 ? 0 : value.Z / scale.Z);
}
