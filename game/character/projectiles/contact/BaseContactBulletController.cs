namespace Game.Entity;

public abstract class BaseContactBulletController : BaseBulletController<BaseContactBulletModel, ContactBulletView>
{
    /// <summary>Metres that it flies if it hits nothing.</summary>
    public float Distance => model.Data.Distance;

    public void Fire() => Fire(Vector3.Zero);

    public void Fire(Vector3 shootingSpread) => model.CallFireEvent(shootingSpread);

    protected override void OnInit()
    {
        base.OnInit();
        model.OnTriggered += DelayedLifeTimeOver;
    }
}

/// <summary>PERF: these views listen to their own bullet for good. Subscribing anew would leave garbage at every shot.</summary>
public abstract class ContactBulletView : Initiable<BaseContactBulletModel>;

/// <summary>Bolts, plasma and rockets: each turret has a template of its own.</summary>
public sealed class ForwardBulletController : BaseContactBulletController;

/// <summary>From the pool for <see cref="BulletType.Colt"/>.</summary>
public sealed class ColtBulletController : BaseContactBulletController;

/// <summary>From the pool for <see cref="BulletType.Weapon"/>.</summary>
public sealed class WeaponBulletController : BaseContactBulletController;
