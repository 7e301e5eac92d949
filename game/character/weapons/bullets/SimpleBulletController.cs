using Game.MVC;

namespace Game.Entity.Guns;

[Authored]
public sealed class BulletInspector
{
    /// <summary>For a hand weapon's bullet, the delay before it goes back to its pool counts from the shot.</summary>
    public WeaponBulletData Data { get; init; } = null!;

    public BulletTrigger ContactTrigger { get; init; } = null!;

    public Body BulletRb { get; init; } = null!;

    /// <summary>What can be seen of it in flight.</summary>
    public Transform Body { get; init; } = null!;

    public ParticleSystem ContactFX { get; init; } = null!;

    public ParticleSystem BloodFX { get; init; } = null!;

    /// <summary>Throws enemies back; 0 only makes them flinch.</summary>
    public float PushPower { get; init; }
}

/// <summary>A bullet of the hand weapons. It comes from the world's pools, and goes back by itself.</summary>
public sealed class SimpleBulletController : Controller<BulletModel>
{
    [Authored] private readonly BulletInspector _inspector = new();

    public void SetDamage(int value) => model!.SetDamage(value, isCharacter: false);

    public void SetCharacterDamage(int value) => model!.SetDamage(value, isCharacter: true);

    /// <param name="shootingSpread">Added to the direction in which the bullet points.</param>
    public void Fire(Vector3 shootingSpread = default)
    {
        model!.CallFireEvent(shootingSpread);
        World.Pools.GiveBack(this, _inspector.Data.LifeTimeOverDelay);
    }

    protected override void ModelInitialize() => model = new BulletModel();

    protected override void ViewsInitialize()
    {
        InitializeView(new TriggerBulletView(model!, _inspector));
        InitializeView(new MotionBulletView(model!, _inspector));
        InitializeView(new VFXBulletView(model!, _inspector));
    }
}
