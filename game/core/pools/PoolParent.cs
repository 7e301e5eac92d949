namespace Game.Pool;

/// <summary>Where a pool's objects rest. When it goes, so does the pool.</summary>
public sealed class PoolParent : Component
{
    public Transform GetTransform() => Transform;
}
