namespace Game;

/// <summary>Look-ups of components beyond those of <see cref="SceneObject"/>.</summary>
public static class ComponentExtensions
{
    /// <summary>The nearest component on this object or above; with <paramref name="excludeSelf"/>, nothing if that one is on this object.</summary>
    public static T? GetComponentInParent<T>(this Component context, bool excludeSelf, bool includeInactive = false) where T : Component =>
        context.Object.GetInParents<T>(includeInactive) is { } found && !(excludeSelf && found.Object == context.Object) ? found : null;

    /// <summary>Searches level by level, so a shallow match comes before a deep one.</summary>
    public static T? GetComponentInChildrenBFS<T>(this Component context, bool excludeSelf = false) where T : class
    {
        var waiting = new Queue<Transform>(excludeSelf ? context.Transform.Children : [context.Transform]);

        while (waiting.TryDequeue(out var next))
        {
            if (next.Object.Get<T>() is { } found)
                return found;

            foreach (var child in next.Children)
                waiting.Enqueue(child);
        }

        return null;
    }
}
