/*
 * Turns repeated calls of HandleShoot into a burst: the first raises OnStartShoot, and EndShoot
 * closes it with OnEndShoot. Each shot casts a ray, plays effects, adds recoil and passes damage
 * to what it struck. OnFrame runs whether or not the gun fires, and wears down both the recoil and
 * the cooldown. The caller has to ask IsCanShoot before each shot, since HandleShoot doesn't look
 * at the cooldown itself.
 */
namespace Game.MiniGame;

/// <summary>Fires shots that hit at once, along its object's forward direction, with their effects and recoil.</summary>
public sealed class ShootingController : Component, IChecked
{
    /// <summary>Metres.</summary>
    private const float Reach = 999;

    /// <summary>Share of the recoil that goes sideways and up or down.</summary>
    private const float Wobble = 0.1f;

    /// <summary>Seconds between two shots.</summary>
    [Authored] private readonly float _cooldown;

    [Authored] private readonly Transform _bulletSpawnpoint = null!;
    [Authored] private readonly Transform _bulletShellSpawnpoint = null!;
    [Authored] private readonly LayerMask _hitLayers;
    [Authored] private readonly float _damage = 10;

    /// <summary>Newtons.</summary>
    [Authored] private readonly float _shootForce = 3000;

    /// <summary>Metres by which the dust of a miss is scattered.</summary>
    [Authored] private readonly float _onEnvironmentHitPariclesRandomRadius;

    [Authored] private readonly List<ParticleSystem> _shootParticles = [];
    [Authored] private readonly List<ParticleSystem> _shootBulletShellParticles = [];
    [Authored] private readonly List<ParticleSystem> _onHitEnemyParticles = [];
    [Authored] private readonly List<ParticleSystem> _onHitEnvironmentParticles = [];

    /// <summary>The visible gun, which the recoil moves.</summary>
    [Authored] private readonly Transform _gfx = null!;

    /// <summary>Metres for each shot.</summary>
    [Authored] private readonly float _recoilAmount = 1;

    /// <summary>Rates per second at which the gun follows the recoil, and at which the recoil dies down.</summary>
    [Authored] private readonly float _recoilSpeed = 10, _recoilRecovery = 5;

    [Authored] private readonly Animator? _animator;
    [Authored] private readonly string _animationName = "";
    [Authored] private readonly Animator _characterAnimator = null!;
    [Authored] private readonly string _characterAnimationName = "";
    [Authored] private readonly AudioSource _shootAudio = null!;
    [Authored] private readonly SoundPackData _shootSounds = null!;

    private Vector3 _originalPosition;
    /// <summary>
    /// Offset from the resting place that the gun is drawn towards. Shots add to it, so quick fire
    /// piles it up until OnFrame's decay balances it.
    /// </summary>
    private Vector3 _currentRecoil;
    private float _currentCooldown;
    /// <summary>
    /// True from the first HandleShoot to the next EndShoot, which keeps the start and end events
    /// in pairs.
    /// </summary>
    private bool _isShoot;

    public event Action? OnStartShoot;

    public event Action? OnEndShoot;

    public bool IsCanShoot => _currentCooldown <= 0;

    /// <summary>Fires one shot, unless there is nothing at all in the line of fire.</summary>
    public void HandleShoot()
    {
        // Comes before the ray, so the burst begins, and the barrels spin, even when the gun
        // points at nothing.
        if (!_isShoot)
        {
            OnStartShoot?.Invoke();
            _isShoot = true;
        }

        // Leaves the cooldown alone, so the next frame may try again at once.
        if (!World.Physics.Ray(Transform.Position, Transform.Forward, Reach, _hitLayers, out var hit, triggers: false))
            return;

        PlayAt(_bulletSpawnpoint, _shootParticles);
        PlayAt(_bulletShellSpawnpoint, _shootBulletShellParticles);
        _shootSounds.PlayAny(_shootAudio);
        Animate(isFiring: true);
        // Mostly backwards: with an amount of 1, a shot adds -1 along Z and at most 0.1 either way
        // along X and Y.
        _currentRecoil += new Vector3(World.Random.Range(-Wobble, Wobble), World.Random.Range(-Wobble, Wobble), -1) * _recoilAmount;
        Strike(hit);
        // Set anew, not added to the remainder, so the rate is rounded to whole frames. A cooldown
        // of 0.1 with frames of 0.04 goes 0.06, 0.02, -0.02, which makes 0.12 seconds between
        // shots.
        _currentCooldown = _cooldown;
    }

    /// <summary>
    /// May be called without a shot having been tried. The event is then left out, but the
    /// animators are still set to not firing.
    /// </summary>
    public void EndShoot()
    {
        if (_isShoot)
            OnEndShoot?.Invoke();

        _isShoot = false;
        Animate(isFiring: false);
    }

    void IChecked.Check(ContentCheck check)
    {
        // The two lists below are picked from at each shot without a test for emptiness. The
        // impact lists may be empty.
        check.IsAbove0(_damage, "nobody falls, and the flight never ends");
        check.That(_shootParticles.Count > 0, nameof(_shootParticles), "a gun needs a muzzle effect.");
        check.That(_shootBulletShellParticles.Count > 0, nameof(_shootBulletShellParticles), "a gun needs an effect for its casings.");
    }

    protected override void OnStart() => _originalPosition = _gfx.LocalPosition;

    protected override void OnFrame()
    {
        var seconds = World.Time.Delta;
        // At a recovery of 5, a frame of 0.02 seconds keeps 0.9 of the recoil. Without the clamp,
        // a frame longer than 0.2 seconds would turn the recoil round to the front.
        _currentRecoil *= 1 - Math.Clamp(_recoilRecovery * seconds, 0, 1);
        _gfx.LocalPosition = Vector3.Lerp(_gfx.LocalPosition, _originalPosition + _currentRecoil, Math.Clamp(_recoilSpeed * seconds, 0, 1));
        _currentCooldown -= seconds;
    }

    private void Strike(in RayHit hit)
    {
        // A victim that is already dead counts as scenery, so it takes no more damage and gives
        // off dust.
        if (hit.Collider.Get<IDamagable>() is { IsDeath: false } victim)
        {
            // Points from the gun to the victim's origin, not along the ray, so a hit on an arm
            // pushes the same way as one on the chest.
            var force = (victim.Owner.Transform.Position - Transform.Position).Direction() * _shootForce;
            victim.Damage(new DamageData(_damage, Transform.Position, hit.Point, force));
            PlayImpact(_onHitEnemyParticles, hit.Point, hit.Normal);
        }
        else
        {
            PlayImpact(_onHitEnvironmentParticles, hit.Point + (World.Random.InSphere() * _onEnvironmentHitPariclesRandomRadius), hit.Normal);
        }
    }

    private void Animate(bool isFiring)
    {
        _animator?.Set(_animationName, isFiring);
        _characterAnimator.Set(_characterAnimationName, isFiring);
    }

    /// <summary>
    /// Parents the effect to the point, so it travels with the gun. PlayImpact gives no parent.
    /// </summary>
    private void PlayAt(Transform point, List<ParticleSystem> templates) =>
        World.Pools.Borrow(World.Random.Pick(templates), point.Position, point.Forward, point).Play();

    private void PlayImpact(List<ParticleSystem> templates, Vector3 place, Vector3 normal)
    {
        if (templates.Count > 0)
            World.Pools.Borrow(World.Random.Pick(templates), place, normal).Play();
    }
}
