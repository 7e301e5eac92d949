namespace Game.NPCs;

/// <summary>A companion's gun: a magazine, and bullets that are lent from the world's pools.</summary>
public sealed class Weapon : Switchable, IChecked
{
    [Authored] private readonly WeaponBulletController _bullet = null!;
    [Authored] private readonly ParticleSystem _muzzleShoot = null!;

    /// <summary>Throws out the empty shells.</summary>
    [Authored] private readonly ParticleSystem _bullets = null!;

    [Authored, FillsItself] private readonly AudioSource _audio = null!;
    [Authored] private readonly SoundPackData _shots = null!;
    [Authored] private readonly SoundPackData _emptyClick = null!;

    private Action<IBulletSpawnable> _giveBack = null!;
    private int _damage;

    public event Action? OnAmmoUsed;

    /// <summary>A shot was asked for with an empty magazine.</summary>
    public event Action? OnAmmoEmpty;

    /// <summary>Where bullets start. Keep it close to the body, or an enemy at arm's length stands behind it.</summary>
    [Authored]
    public Transform AimPoint { get; private set; } = null!;

    [Authored]
    public int AmmoCapacity { get; private set; }

    public int CurrentAmmo { get; private set; }

    public bool IsFullAmmo => CurrentAmmo >= AmmoCapacity;

    public void Initialize()
    {
        _giveBack = bullet => World.Pools.GiveBack(bullet);
        Reload();
    }

    public void SetDamage(int damage) => _damage = damage;

    public void Reload() => CurrentAmmo = AmmoCapacity;

    public void Shoot()
    {
        if (CurrentAmmo == 0)
        {
            _emptyClick.PlayAny(_audio);
            OnAmmoEmpty?.Invoke();
            return;
        }

        var bullet = World.Pools.Take(_bullet, AimPoint.Position, AimPoint.Rotation);
        bullet.SetCharacterDamage(_damage);
        bullet.Fire();
        bullet.OnLifeTimeOverEvent += _giveBack;

        CurrentAmmo--;
        OnAmmoUsed?.Invoke();
        _muzzleShoot.Play();
        _bullets.Emit(1);
        _shots.PlayAny(_audio);
    }

    void IChecked.Check(ContentCheck check) => check.IsAbove0(AmmoCapacity, "he reloads for ever");
}
