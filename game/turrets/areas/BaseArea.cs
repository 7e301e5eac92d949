namespace Entities.Areas;

/// <summary>A pooled patch that a shot leaves on the ground. It shrinks away at the end of its life, once for each spawn.</summary>
public abstract class BaseArea : Component
{
    private const float ShrinkSeconds = 0.3f;
    private const float LongestDrop = 999;
    private const float HeightAboveGround = 0.1f;

    /// <summary>The layers of the ground.</summary>
    [Authored] private readonly LayerMask _decalTriggerMask;

    /// <summary>Marks and particles, modelled with a radius of one metre.</summary>
    [Authored] private readonly Transform _look = null!;

    private readonly List<Collider> _touched = [];
    private readonly List<IEnemyDamageable> _enemies = [];
    private Tween _life;
    private Action? _despawn;
    private Action? _giveBack;

    /// <summary>Shrinking, or back in its pool.</summary>
    protected bool IsDespawning { get; private set; } = true;

    /// <param name="despawnDelay">Real seconds.</param>
    protected void Begin(float radius, float despawnDelay)
    {
        IsDespawning = false;
        Transform.LocalScale = Vector3.One;
        _look.LocalScale = new Vector3(radius, 1, radius);
        PositionDecal();
        _life = World.Tweens.Call(despawnDelay, _despawn ??= Despawn).Real().TiedTo(Object);
    }

    protected virtual void Despawn()
    {
        IsDespawning = true;
        _life.Kill();
        _life = Transform.TweenScale(0, ShrinkSeconds).OnDone(_giveBack ??= () => World.Pools.GiveBack(this)).TiedTo(Object);
    }

    /// <summary>The list is good until the next call.</summary>
    protected List<IEnemyDamageable> FindEnemies(float radius, LayerMask layer)
    {
        World.Physics.OverlapSphere(Transform.Position, radius, layer, _touched);
        _enemies.Clear();

        foreach (var collider in _touched)
        {
            if (collider.TryGet<IEnemyDamageable>(out var enemy))
                _enemies.Add(enemy);
        }

        return _enemies;
    }

    private void PositionDecal()
    {
        if (FindsGround(Vector3.UnitY, out var hit) || FindsGround(-Vector3.UnitY, out hit))
            Transform.SetPose(hit.Point + new Vector3(0, HeightAboveGround, 0), Quaternion.Identity);
    }

    private bool FindsGround(Vector3 direction, out RayHit hit) => World.Physics.Ray(Transform.Position, direction, LongestDrop, _decalTriggerMask, out hit);
}
