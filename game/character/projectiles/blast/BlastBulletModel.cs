namespace Game.Entity;

/// <summary>Model of a projectile that flies to a place and explodes there.</summary>
public abstract class BlastBulletModel : BaseBulletModel
{
    /// <summary>It has arrived.</summary>
    public event Action? OnTrajectoryCompleted;

    /// <summary>It bursts: at once, or after a while on the ground.</summary>
    public event Action? OnExplosion;

    public abstract override BlastBulletData Data { get; }

    public void CallTrajectoryCompletedEvent()
    {
        IsInteractable = false;
        OnTrajectoryCompleted?.Invoke();
    }

    public void CallExplosionEvent() => OnExplosion?.Invoke();
}
