namespace Engine;

/// <summary>
/// Remembers for which use of a pooled object something was started. An enemy that
/// has gone back to its pool and been taken again is another use.
/// </summary>
public readonly struct PresentUse(SceneObject? pooled)
{
    private readonly int _uses = pooled?.Uses ?? 0;

    /// <summary>The object has been given back to its pool, or destroyed. Never true for no object.</summary>
    public bool IsOver => pooled is not null && (pooled.IsDestroyed || pooled.Uses != _uses);
}
