namespace Game.Entity;

/// <summary>Ends at the first thing that it touches.</summary>
public sealed class BaseContactBulletModel : BaseBulletModel
{
    [Authored] private readonly WeaponBulletData _data = null!;

    /// <summary>Comes with the spread.</summary>
    public event Action<Vector3>? OnFire;

    public event Action? OnTriggered;

    /// <summary>It was an enemy. Comes after <see cref="OnTriggered"/>.</summary>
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

public abstract class BaseContactBulletController : BaseBulletController<BaseContactBulletModel, ContactBulletView>
{
    public void Fire() => Fire(Vector3.Zero);

    public void Fire(Vector3 shootingSpread) => model.CallFireEvent(shootingSpread);

    protected override void OnInit()
    {
        base.OnInit();
        model.OnTriggered += DelayedLifeTimeOver;
    }
}

public abstract class ContactBulletView : Initiable<BaseContactBulletModel>;

/// <summary>Bolts, plasma and rockets: each turret has a template of its own.</summary>
public sealed class ForwardBulletController : BaseContactBulletController;

/// <summary>From the pool for <see cref="BulletType.Colt"/>.</summary>
public sealed class ColtBulletController : BaseContactBulletController;

/// <summary>From the pool for <see cref="BulletType.Weapon"/>.</summary>
public sealed class WeaponBulletController : BaseContactBulletController;
