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

    /// <summary>The collider whose object stands nearest to a place; of equally near ones, the first in the list.</summary>
    public static Collider? NearestTo(this List<Collider> colliders, Vector3 place, Predicate<Collider>? isWanted = null)
    {
        Collider? nearest = null;
        var shortest = float.PositiveInfinity;

        foreach (var collider in colliders)
        {
            var distance = Vector3.DistanceSquared(collider.Transform.Position, place);

            if (distance < shortest && isWanted?.Invoke(collider) != false)
                (nearest, shortest) = (collider, distance);
        }

        return nearest;
    }
}
