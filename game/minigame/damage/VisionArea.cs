namespace Game.MiniGame;

/// <summary>Knows what is inside the trigger on its object.</summary>
public sealed class VisionArea : Component
{
    private readonly HashSet<IVisible> _objectsInArea = [];

    public delegate void OnVisibleEnterDelegate(IVisible enterObj);

    public delegate void OnVisibleExitDelegate(IVisible exitObj);

    /// <summary>Once for each collider that enters.</summary>
    public event OnVisibleEnterDelegate? OnEnter;

    public event OnVisibleExitDelegate? OnExit;

    public bool HasAnyInside => _objectsInArea.Count > 0;

    /// <summary>A copy, which later changes leave alone.</summary>
    public List<IVisible> ObjectsInArea => [.. _objectsInArea];

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.TryGet<IVisible>(out var visible))
            return;

        _objectsInArea.Add(visible);
        OnEnter?.Invoke(visible);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (!other.TryGet<IVisible>(out var visible))
            return;

        _objectsInArea.Remove(visible);
        OnExit?.Invoke(visible);
    }
}
