namespace Game.Pool;

/// <summary>
/// Lends objects that come and go in large numbers. They are taken switched off, for the taker to place and switch on,
/// and are never destroyed.
/// </summary>
public abstract class BasePoolObject<T, C>
    where T : BasePoolObjectData<C>
    where C : Component
{
    private const float _shortestDelay = 0.001f;

    private readonly InjectFabricaMethod? _injectFabrica;
    private readonly T _data;
    private readonly PoolParent _poolParent;
    private readonly Queue<C> _poolArray;
    private int _generatedCount;

    /// <param name="injectFabricaMethod">Only for objects that ask for services.</param>
    protected BasePoolObject(T data, PoolParent poolParent, InjectFabricaMethod? injectFabricaMethod = null)
    {
        _injectFabrica = injectFabricaMethod;
        _data = data;
        _poolParent = poolParent;
        _poolArray = new Queue<C>(data.DefaultCount);
        Generate();
    }

    /// <summary>Objects that rest in the pool at the moment.</summary>
    public int Count => _poolArray.Count;

    /// <summary>The object that has rested longest, or a new one if all are out.</summary>
    public C? GetPooledObject()
    {
        if (_poolArray.Count == 0)
            ExpandPool();

        if (!_poolArray.TryDequeue(out var taken))
        {
            _poolParent.World.Log.Error("Pool expand failure!");
            return null;
        }

        Reset(taken);
        return taken;
    }

    /// <summary>Takes an object back. One that is here already is left alone.</summary>
    public void SetPooledObject(C returned)
    {
        if (_poolArray.Contains(returned))
            return;

        returned.Object.EndUse();
        PoolObjectPreparation(returned);
    }

    /// <summary>Makes the first objects: one after the other, so that no frame takes long, or all at once without a delay.</summary>
    private void Generate()
    {
        while (_generatedCount < Math.Min(_data.DefaultCount, _data.MaxCount))
        {
            if (_data.AsyncSpawnDelay >= _shortestDelay)
            {
                _poolParent.World.Tweens.Call(_data.AsyncSpawnDelay, GenerateNext).Real().On(_poolParent);
                return;
            }

            Make();
        }
    }

    private void GenerateNext()
    {
        // Requests may have expanded the pool meanwhile.
        if (_generatedCount < Math.Min(_data.DefaultCount, _data.MaxCount))
            Make();

        Generate();
    }

    private void ExpandPool()
    {
        if (_generatedCount + _data.ExpandCount >= _data.MaxCount)
            _poolParent.World.Log.Error("Pool is empty! Max count already spawned!");

        for (var i = 0; i < _data.ExpandCount; i++)
            Make();
    }

    private void Make()
    {
        _generatedCount++;
        PoolObjectPreparation(_injectFabrica?.GetObject<C>(_data.Spawnable) ?? new FabricaMethod().GetObject(_data.Spawnable));
    }

    private void PoolObjectPreparation(C resting)
    {
        resting.Object.SetActive(false);
        Reset(resting);
        _poolArray.Enqueue(resting);
    }

    /// <summary>Whatever was done to its pose is undone.</summary>
    private void Reset(C pooled)
    {
        pooled.Transform.SetParent(_poolParent.GetTransform(), keepWorldPose: false);
        pooled.Transform.LocalPosition = Vector3.Zero;
        pooled.Transform.LocalRotation = Quaternion.Identity;
        pooled.Transform.LocalScale = Vector3.One;
    }
}
