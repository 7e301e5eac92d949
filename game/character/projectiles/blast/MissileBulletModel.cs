namespace Game.Entity;

/// <summary>Model of a projectile that chases its target.</summary>
public sealed class MissileBulletModel : BlastBulletModel
{
    [Authored] private readonly MissileBulletData _data = null!;

    /// <summary>Comes with the target to chase, if there is one, and the place where it was seen.</summary>
    public event Action<Transform?, Vector3>? OnFire;

    public override MissileBulletData Data => _data;

    public void CallFireEvent(Transform? target, Vector3 point)
    {
        IsInteractable = true;
        OnFire?.Invoke(target, point);
    }
}
