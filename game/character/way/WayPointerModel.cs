namespace Game.Entity;

/// <summary>Events between the view that plans the way and the view that sets out its arrows.</summary>
public sealed class WayPointerModel : BaseModel
{
    private Transform? _target;

    public event Action<Transform>? OnStartLoop;

    public event Action? OnCompleteLoop;

    /// <summary>A way to the target was found. Carries its corners.</summary>
    public event Action<IReadOnlyList<Vector3>>? OnPathCompleted;

    /// <summary>The last arrow has vanished.</summary>
    public event Action? OnPathShowCompleted;

    /// <summary>False while a cutscene or a dialogue forbids arrows.</summary>
    public bool IsActivate { get; set; } = true;

    public bool IsLooped { get; private set; }

    public void CallStartLoopEvent(Transform target)
    {
        // Tasks name their target at each change of the wallet; the arrows would begin anew each time.
        if (!IsActivate || (IsLooped && target == _target))
            return;

        (IsLooped, _target) = (true, target);
        OnStartLoop?.Invoke(target);
    }

    public void CallCompleteLoopEvent()
    {
        IsLooped = false;
        OnCompleteLoop?.Invoke();
    }

    public void CallPathCompletedEvent(IReadOnlyList<Vector3> path) => OnPathCompleted?.Invoke(path);

    public void CallPathShowCompletedEvent() => OnPathShowCompleted?.Invoke();
}
