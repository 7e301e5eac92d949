namespace Game.Entity;

/// <summary>Model of a projectile that flies in an arc.</summary>
public sealed class BallisticBulletModel : BlastBulletModel
{
    [Authored] private readonly BallisticBulletData _data = null!;

    /// <summary>Comes with the points of the way, the muzzle first.</summary>
    public event Action<Vector3[]>? OnFire;

    public override BallisticBulletData Data => _data;

    public void CallFireEvent(Vector3[] bulletTrajectory)
    {
        IsInteractable = true;
        OnFire?.Invoke(bulletTrajectory);
    }
}
