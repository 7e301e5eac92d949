namespace Game.Entity;

public sealed partial class CharacterModel
{
    private bool _isObstacleAhead;

    /// <summary>Turns the direction of the stick into one of the world.</summary>
    public delegate Vector3 Camera(Vector3 direction);

    public delegate bool PathPrediction();

    /// <summary>The direction in which the stick points, and how hard it is pressed.</summary>
    public event Action<Vector3, float>? OnPlayerInput;
    public event Action? OnPlayerInputOver;
    public event Action? OnStartMove;
    public event Action? OnStopMove;

    /// <summary>A direction of the world, how hard the stick is pressed, and the same as a part of its limit.</summary>
    public event Action<Vector3, float, float>? OnMoveTo;

    /// <summary>Like <see cref="OnMoveTo"/>, for a character who keeps his eyes on a target.</summary>
    public event Action<Vector3, float, float>? OnMoveAccordingEnemy;
    public event Action? OnObstacleAhead;
    public event Action? OnObstacleDisappear;
    public event Action? OnMotionOver;
    public event Action<Vector3>? OnSetTo;
    public event Action<Vector3, float>? OnRotateTo;
    public event Action<Vector3>? OnSmoothRotateTo;
    public event Action<Vector3>? OnDialogueRotation;
    public event Action<Quaternion>? OnRotationSet;
    public event Action<List<Vector3>>? OnProceedBy;
    public event Action? OnProceedToCompleted;

    /// <summary>He gets on this seat of a vehicle.</summary>
    public event Action<Transform>? OnRide;

    /// <summary>He gets off, at this place.</summary>
    public event Action<Vector3>? OnRideOver;

    /// <summary>One view answers this question. Without it, he can't walk.</summary>
    public Camera? OnCameraRelativeDirectionRequest { get; set; }

    /// <inheritdoc cref="OnCameraRelativeDirectionRequest"/>
    public PathPrediction? IsPathFree { get; set; }

    /// <summary>Answers which way leads past what stands ahead of him, if it is small.</summary>
    public Func<Vector3?>? WayPast { get; set; }

    /// <summary>The character is under way by the stick. A change of states doesn't end that.</summary>
    public bool IsMotion { get; private set; }

    public bool IsObstacleAhead => IsPathFree?.Invoke() != true;

    public void CallPlayerInputEvent(Vector3 direction, float pressForce) => OnPlayerInput?.Invoke(direction, pressForce);

    public void CallPlayerInputOverEvent() => OnPlayerInputOver?.Invoke();

    public void CallStartMoveEvent()
    {
        IsMotion = true;
        OnStartMove?.Invoke();
    }

    public void CallStopMoveEvent()
    {
        IsMotion = false;
        OnStopMove?.Invoke();
    }

    /// <summary>Walks on, past small things in the way, or turns on the spot before others.</summary>
    public void CallMoveToEvent(Vector3 direction, float pressForce)
    {
        var worldDirection = ToWorld(direction);
        OnRotateTo?.Invoke(worldDirection, pressForce);

        if (IsObstacleAhead)
        {
            if (WayPast?.Invoke() is not { } wayPast)
            {
                CallObstacleAheadEvent();
                return;
            }

            worldDirection = wayPast;
        }

        CallObstacleDisappearEvent();
        OnMoveTo?.Invoke(worldDirection, pressForce, ShareOfLimit(pressForce));
    }

    public void CallMoveAccordingEnemyEvent(Vector3 direction, float pressForce) =>
        OnMoveAccordingEnemy?.Invoke(ToWorld(direction), pressForce, ShareOfLimit(pressForce));

    public void CallObstacleAheadEvent()
    {
        if (_isObstacleAhead)
            return;

        _isObstacleAhead = true;
        OnObstacleAhead?.Invoke();
    }

    public void CallObstacleDisappearEvent()
    {
        if (!_isObstacleAhead)
            return;

        _isObstacleAhead = false;
        OnObstacleDisappear?.Invoke();
    }

    public void CallMotionOverEvent() => OnMotionOver?.Invoke();

    public void CallSetToEvent(Vector3 position) => OnSetTo?.Invoke(position);

    public void CallSmoothRotateToEvent(Vector3 direction) => OnSmoothRotateTo?.Invoke(direction);

    public void CallDialogueRotationEvent(Vector3 target) => OnDialogueRotation?.Invoke(target);

    public void CallRotationSetEvent(Quaternion rotation) => OnRotationSet?.Invoke(rotation);

    /// <summary>Sends him along a path; the stick counts for nothing until he has arrived.</summary>
    public void CallProceedByEvent(List<Vector3> path) => OnProceedBy?.Invoke(path);

    public void CallProceedToCompletedEvent() => OnProceedToCompleted?.Invoke();

    /// <summary>Lets him ride along; the stick counts for nothing until he stands on the ground again.</summary>
    public void CallRideEvent(Transform seat) => OnRide?.Invoke(seat);

    public void CallRideOverEvent(Vector3 place) => OnRideOver?.Invoke(place);

    private static float ShareOfLimit(float pressForce) => pressForce / GameConfig.Instance.Input.SensitivityLimit;

    private Vector3 ToWorld(Vector3 direction) => OnCameraRelativeDirectionRequest?.Invoke(direction) ?? Vector3.Zero;
}
