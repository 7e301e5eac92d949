namespace Game.Entity;

/// <summary>Finds the targets of an explosion.</summary>
public static class Blast
{
    /// <summary>Everything of a kind around a place, each once. Dispose of the result.</summary>
    public static BlastTargets<T> FindAround<T>(this World world, Vector3 center, float radius, LayerMask layers) where T : class =>
        BlastTargets<T>.Find(world, center, radius, layers);
}
