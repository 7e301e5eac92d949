namespace Game.Entity;

/// <summary>Finds the targets of an explosion.</summary>
public static class Blast
{
    /// <summary>
    /// Everything of a kind around a place, each once. The list is the caller's own, because a hit may set off another blast.
    /// </summary>
    public static List<T> FindAround<T>(this World world, Vector3 center, float radius, LayerMask layers) where T : class
    {
        var touched = new List<Collider>();
        var found = new List<T>();
        world.Physics.OverlapSphere(center, radius, layers, touched);

        foreach (var collider in touched)
        {
            if (collider.Object.TryGet<T>(out var thing) && !found.Contains(thing))
                found.Add(thing);
        }

        return found;
    }
}
