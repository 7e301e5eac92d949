namespace Game.Entity;

/// <summary>Whom a blast reaches.</summary>
public static class Blast
{
    /// <summary>
    /// Everything of a kind around a place, each once. The list is the caller's own, because whoever is hit may burst, too.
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
