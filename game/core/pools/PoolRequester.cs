namespace Game.Pool;

/// <summary>Several pools, chosen by the type of what is asked for. The first pool of a type counts.</summary>
public sealed class PoolRequester<TType, TItem> where TType : struct, Enum where TItem : class
{
    private readonly Dictionary<TType, (Func<TItem?> Take, Action<TItem> GiveBack)> _pools = [];

    public PoolRequester<TType, TItem> Add<T, C>(TType type, BasePoolObject<T, C> pool)
        where T : BasePoolObjectData<C>
        where C : Component, TItem
    {
        _pools.TryAdd(type, (pool.GetPooledObject, item => pool.SetPooledObject((C)item)));
        return this;
    }

    /// <summary>Hands one over inside the call, or nothing if the pool fails.</summary>
    public void Apply(TType type, Action<TItem?>? onGet) => onGet?.Invoke(Find(type).Take());

    public void Return(TType type, TItem item) => Find(type).GiveBack(item);

    private (Func<TItem?> Take, Action<TItem> GiveBack) Find(TType type) => _pools.TryGetValue(type, out var pool) ? pool
        : throw new InvalidOperationException($"There is no pool for {typeof(TType).Name} {type}. Give its data to the {nameof(PoolProvider)}.");
}
