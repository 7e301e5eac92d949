namespace Game.Entity;

/// <summary>Model of a projectile that flies to a place and explodes there.</summary>
public abstract class BlastBulletModel : BaseBulletModel
{
    /// <summary>The projectile has arrived.</summary>
    public event Action? OnTrajectoryCompleted;

    /// <summary>The projectile bursts: when it arrives, or after a while on the ground.</summary>
    public event Action? OnExplosion;

    public abstract override BlastBulletData Data { get; }

    public void CallTrajectoryCompletedEvent()
    {
        IsInteractable = false;
        OnTrajectoryCompleted?.Invoke();
    }

    public void CallExplosionEvent() => OnExplosion?.Invoke();
}
