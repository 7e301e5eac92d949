namespace Game.Entity;

/// <summary>Model of a projectile that ends at the first thing it touches.</summary>
public sealed class BaseContactBulletModel : BaseBulletModel
{
    [Authored] private readonly WeaponBulletData _data = null!;

    /// <summary>Comes with the spread.</summary>
    public event Action<Vector3>? OnFire;

    public event Action? OnTriggered;

    /// <summary>The bullet has hit an enemy. Comes after <see cref="OnTriggered"/>.</summary>
    public event Action? OnZombieTriggered;

    public override WeaponBulletData Data => _data;

    public void CallFireEvent(Vector3 shootingSpread)
    {
        IsInteractable = true;
        OnFire?.Invoke(shootingSpread);
    }

    public void CallTriggeredEvent()
    {
        IsInteractable = false;
        OnTriggered?.Invoke();
    }

    public void CallZombieTriggeredEvent() => OnZombieTriggered?.Invoke();
}
