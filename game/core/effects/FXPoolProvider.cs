using System.Diagnostics.CodeAnalysis;

namespace Game.Pool;

public enum FXType { Hit, Destroy }

/// <summary>One kind of effect.</summary>
[Authored]
public sealed class FXPoolUnit
{
    public FXPoolData FXPoolData { get; init; } = null!;

    public FXType PoolType { get; init; }

    /// <summary>Only for things that give this resource. Without it, the effect is for things of any kind.</summary>
    public ResourceData? Resource { get; init; }

    internal FXPoolObject Pool { get; set; } = null!;
}

/// <summary>Lends the effects of hits and destructions. They come back by themselves.</summary>
public sealed class FXPoolProvider : Component, IInstaller
{
    [Authored] private readonly List<FXPoolUnit> _fxPools = [];
    [Authored, FillsItself] private readonly PoolParent _poolParent = null!;

    public void InstallBindings(Container container)
    {
        container.Bind<FXPoolProvider>().To(this);

        foreach (var unit in _fxPools)
            unit.Pool = new FXPoolObject(unit.FXPoolData, _poolParent);
    }

    /// <summary>
    /// An effect to be placed, switched on and played: the one for things of this resource or, failing that, the first one
    /// of its type.
    /// </summary>
    public bool TryGetFXSystem(FXType fxType, [NotNullWhen(true)] out FXSystem? fx, ResourceData? resource = null)
    {
        var pool = Find(fxType, resource);
        fx = pool.GetPooledObject();
        fx?.Initialize(pool);
        return fx is not null;
    }

    /// <summary>Takes an effect back before it has played out.</summary>
    public void Release(FXType fxType, FXSystem fx, ResourceData? resource = null) => Find(fxType, resource).SetPooledObject(fx);

    private FXPoolObject Find(FXType type, ResourceData? resource)
    {
        FXPoolUnit? first = null;

        foreach (var unit in _fxPools)
        {
            if (unit.PoolType != type)
                continue;

            if (unit.Resource == resource)
                return unit.Pool;

            first ??= unit;
        }

        return first?.Pool ?? throw new InvalidOperationException($"{this} has no effect of type {type}. Add one to its fxPools.");
    }
}
