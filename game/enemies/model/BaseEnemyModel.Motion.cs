namespace Game.Entity;

public partial class BaseEnemyModel
{
    public event Action? OnStartMotion;
    public event Action? OnStopMotion;

    /// <summary>Request: run after the target, wherever that goes.</summary>
    public event Action? OnDynamicMoveStart;
    public event Action<Vector3>? OnMoveTo;

    /// <summary>Request: look for a fence on the way into the yard. One of the next two events answers.</summary>
    public event Action? OnFenceScan;
    public event Action? OnFenceExist;
    public event Action? OnFenceNotExist;
    public event Action? OnMotionToFence;
    public event Action? OnNearFenceOverlap;
    public event Action? OnClimbFence;
    public event Action? OnClimbFenceOver;

    /// <summary>Request: walk to a place near the target, to wait there.</summary>
    public event Action? OnAwaitPositionSet;

    /// <inheritdoc cref="OnAimTargetPointRequest"/>
    public Func<Vector3>? OnEnemyPositionRequest { get; set; }

    /// <inheritdoc cref="OnAimTargetPointRequest"/>
    public Func<bool>? IsObstacleAhead { get; set; }

    /// <summary>The enemy stands at its place beside the vehicle.</summary>
    public Func<bool>? IsMotoReached { get; set; }

    public Func<bool>? IsCharacterReached { get; set; }

    /// <summary>The enemy is where it was told to walk.</summary>
    public Func<bool>? IsAITargetReached { get; set; }

    /// <summary>The enemy can't get any nearer to its destination: an obstacle or another enemy is there.</summary>
    public Func<bool>? IsWayOver { get; set; }

    /// <summary>Metres to the destination, as of the last test of whether the enemy has reached it.</summary>
    public float Distance { get; set; }

    /// <summary>The enemy has followed its path to the end in this life.</summary>
    public bool IsPathCompleted { get; set; }

    public Vector3 CallEnemyPositionRequestEvent() => OnEnemyPositionRequest?.Invoke() ?? Vector3.Zero;

    public bool IsMotoReachedEvent() => IsMotoReached?.Invoke() == true;

    public bool IsCharacterReachedEvent() => IsCharacterReached?.Invoke() == true;

    public bool IsAITargetReachedEvent() => IsAITargetReached?.Invoke() == true;

    public bool IsWayOverEvent() => IsWayOver?.Invoke() == true;

    public void CallStartMotionEvent() => OnStartMotion?.Invoke();

    public void CallStopMoveEvent() => OnStopMotion?.Invoke();

    public void CallStartDynamicMoveEvent() => OnDynamicMoveStart?.Invoke();

    public void CallMoveToEvent(Vector3 position) => OnMoveTo?.Invoke(position);

    public void CallFenceScanEvent() => OnFenceScan?.Invoke();

    public void CallFenceExistEvent() => OnFenceExist?.Invoke();

    public void CallFenceNotExistEvent() => OnFenceNotExist?.Invoke();

    public void CallMotionToFenceEvent() => OnMotionToFence?.Invoke();

    public void CallNearFenceOverlapEvent() => OnNearFenceOverlap?.Invoke();

    public void CallClimbFenceEvent() => OnClimbFence?.Invoke();

    public void CallClimbFenceOverEvent() => OnClimbFenceOver?.Invoke();

    public void CallAwaitPositionSetEvent() => OnAwaitPositionSet?.Invoke();
}
