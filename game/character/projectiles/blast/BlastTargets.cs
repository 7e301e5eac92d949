namespace Game.Entity;

/// <summary>What a blast has found. Disposing hands the list on to the next blast, so that explosions leave no garbage.</summary>
public sealed class BlastTargets<T> : IDisposable where T : class
{
    // More than one can be in use, because a hit may set off another blast.
    private static readonly Stack<BlastTargets<T>> Spare = [];

    private readonly List<Collider> _touched = [];
    private readonly List<T> _found = [];

    private BlastTargets() { }

    public List<T>.Enumerator GetEnumerator() => _found.GetEnumerator();

    public void Dispose()
    {
        _touched.Clear();
        _found.Clear();
        Spare.Push(this);
    }

    internal static BlastTargets<T> Find(World world, Vector3 center, float radius, LayerMask layers)
    {
        var targets = Spare.TryPop(out var spare) ? spare : new();
        world.Physics.OverlapSphere(center, radius, layers, targets._touched);

        foreach (var collider in targets._touched)
        {
            if (collider.Object.TryGet<T>(out var thing) && !targets._found.Contains(thing))
                targets._found.Add(thing);
        }

        return targets;
    }
}
