namespace Engine;

/// <summary>
/// Remembers for whom something was started: not just for an object, but for what it is now. A pooled enemy that
/// has gone home and come back is somebody else.
/// </summary>
public readonly struct PresentUse(SceneObject? pooled)
{
    private readonly int _uses = pooled?.Uses ?? 0;

    /// <summary>The object has been given back to its pool, or destroyed. Never true for no object.</summary>
    public bool IsOver => pooled is not null && (pooled.IsDestroyed || pooled.Uses != _uses);
}
