namespace Game.NPCs;

// What the states ask a companion's body to do: walk, stand, aim and attack.
public abstract partial class NPCModel
{
    public delegate IEnemyDamageable? Overlap();

    public event Action<Vector3>? OnMoveTo;

    /// <summary>Request: glide onto the guard point. Carries the seconds that it may take, and the pace.</summary>
    public event Action<float, Ease>? OnGuardPointSmooth;

    public event Action? OnMoveCompleted;

    public event Action? OnAimStart;

    public event Action<Transform>? OnAim;

    /// <summary>Raised in every frame in which the aim is good enough for an attack.</summary>
    public event Action<Transform>? OnAttack;

    /// <summary>A shot or a throw has begun.</summary>
    public event Action? OnAttacked;

    public event Action? OnAimComplete;

    /// <summary>Asks for the nearest enemy in range.</summary>
    public event Overlap? OnOverlape;

    public event Action? OnRescueStart;

    public event Action? OnRescueComplete;

    public event Action? OnGuardMode;

    public event Action? OnMoveMode;

    public event Action? OnIdleEnter;

    public event Action? OnIdleExit;

    /// <summary>The companion is in the middle of a throw, and doesn't turn after his target.</summary>
    public bool IsRotationLock { get; private set; }

    public void LockRotation() => IsRotationLock = true;

    public void UnlockRotation() => IsRotationLock = false;

    public void CallMoveToEvent(Vector3 target) => OnMoveTo?.Invoke(target);

    public void CallGuardPointSmoothEvent(float duration, Ease curve) => OnGuardPointSmooth?.Invoke(duration, curve);

    public void CallMoveCompletedEvent() => OnMoveCompleted?.Invoke();

    public void CallAimStartEvent() => OnAimStart?.Invoke();

    public void CallAimEvent(Transform target) => OnAim?.Invoke(target);

    public void CallAttackEvent(Transform target) => OnAttack?.Invoke(target);

    public void CallAttackedEvent() => OnAttacked?.Invoke();

    public void CallAimCompleteEvent() => OnAimComplete?.Invoke();

    public IEnemyDamageable? CallOverlapEvent() => OnOverlape?.Invoke();

    public void CallRescueStartEvent() => OnRescueStart?.Invoke();

    public void CallRescueCompleteEvent() => OnRescueComplete?.Invoke();

    public void CallGuardModeEvent() => OnGuardMode?.Invoke();

    public void CallMoveModeEvent() => OnMoveMode?.Invoke();

    public void CallIdleEnterEvent() => OnIdleEnter?.Invoke();

    public void CallIdleExitEvent() => OnIdleExit?.Invoke();
}
