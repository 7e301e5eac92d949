using Game.Events;

namespace Game.MiniGame;

/// <summary>Slides the aim target over the <see cref="AimCollider"/> as the pointer is dragged. A <see cref="FacesTarget"/> turns the gun after it.</summary>
public sealed class AimController : Component
{
    /// <summary>Lengths of the rays to the aim collider and to the ground, in metres.</summary>
    private const float AimReach = 50, GroundReach = 999;

    [Authored] private readonly Transform _aimTarget = null!;
    [Authored] private readonly LayerMask _groundLayer;

    /// <summary>Radians by which the aim moves across the view for each screen unit of the drag.</summary>
    [Authored] private readonly float _aimSpeed = 0.003f;

    /// <summary>Share of that way that the target goes, per second of the frame.</summary>
    [Authored] private readonly float _targetMoveSpeed = 1;

    /// <summary>Screen units that the pointer has to move in a frame to count.</summary>
    [Authored] private readonly float _minDelta = 10;

    [Authored] private readonly bool _disabled;

    private readonly MinigunEvents.OnAim _aimed = new();
    private AimCollider _aimCollider = null!;
    private CameraController _cameraController = null!;
    private Vector2 _lastScreenPos;
    private Vector3 _lastValidPos;

    /// <summary>
    /// The pointer holds the gun. That counts only while the view is behind it: a finger that went down earlier takes the gun as soon as it moves.
    /// </summary>
    public bool IsAim { get; private set; }

    private bool TakesInput => !_disabled && _cameraController.IsSettled;

    [Inject]
    public void Construct(CameraController cameraController) => _cameraController = cameraController;

    public void HandleAim()
    {
        if (!IsAim || !TakesInput)
            return;

        var drag = World.Pointer.Position - _lastScreenPos;
        _lastScreenPos = World.Pointer.Position;

        if (drag.Length() >= _minDelta)
            MoveTarget(drag);

        // Also for a still pointer: the ground passes under the gun.
        if (World.Physics.Ray(Transform.Position, Transform.Forward, GroundReach, _groundLayer, out var ground))
        {
            _aimed.worldPos = ground.Point;
            EventHolder<MinigunEvents.OnAim>.CallEvent(_aimed);
        }
    }

    protected override void OnCreate()
    {
        _aimCollider = World.Objects.Find<AimCollider>() ?? throw new InvalidOperationException($"{this} needs an {nameof(AimCollider)} in its scene.");
        _aimTarget.SetParent(Transform.Parent);
        _lastValidPos = _aimTarget.LocalPosition;
    }

    protected override void OnFrame()
    {
        if (!TakesInput)
            return;

        var pointer = World.Pointer;

        if (!pointer.IsDown)
            IsAim = false;
        else if (!IsAim && (pointer.WentDown || pointer.Delta.Length() >= _minDelta))
            (_lastScreenPos, IsAim) = (pointer.Position, true);
    }

    private void MoveTarget(Vector2 drag)
    {
        var camera = World.Cameras.Pose;
        var metres = drag * (_aimSpeed * Vector3.Distance(camera.Position, _aimTarget.Position));
        var desired = _aimTarget.Position + (camera.Right * metres.X) + (camera.Up * metres.Y);

        if (_aimCollider.Collider.Ray(Transform.Position, (desired - Transform.Position).Direction(), AimReach, out var hit))
        {
            var share = Math.Clamp(World.Time.Delta * _targetMoveSpeed, 0, 1);
            _lastValidPos = Vector3.Lerp(_aimTarget.LocalPosition, _aimTarget.Parent!.PointFromWorld(hit.Point), share);
        }

        _aimTarget.LocalPosition = _lastValidPos;
    }
}

/// <summary>Marks the surface that the aim target slides on. Its edges are the limits of the gun.</summary>
public sealed class AimCollider : Component
{
    public Collider Collider => field ??= Get<Collider>()!;
}
