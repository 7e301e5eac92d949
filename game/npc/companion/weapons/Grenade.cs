namespace Game.NPCs;

/// <summary>Flies in an arc, and bursts a fixed time after the throw wherever it is by then.</summary>
public sealed class Grenade : Component, IChecked
{
    [Authored, FillsItself] private readonly Body _grenadeRb = null!;

    /// <summary>Degrees above the ground.</summary>
    [Authored] private readonly float _throwAngel;

    /// <summary>Radians a second.</summary>
    [Authored] private readonly float _rotationSpeed;

    [Authored] private readonly SceneObject _mainBody = null!;
    [Authored] private readonly ParticleSystem _explosionFX = null!;
    [Authored] private readonly AudioSource _audio = null!;
    [Authored] private readonly AudioSource? _throwAudio;
    [Authored] private readonly float _damageRadius;

    /// <summary>Seconds from the throw to the blast.</summary>
    [Authored] private readonly float _explosionDelay;

    /// <summary>Seconds that smoke and sound need after the blast.</summary>
    [Authored] private readonly float _selfReleaseDelay;

    private int _damage;

    /// <summary>The velocity whose arc passes through the target; nothing if the target is too high for the angle.</summary>
    public static Vector3? LaunchVelocity(Vector3 from, Vector3 target, float degrees, float gravity)
    {
        var way = (target - from).Flat();
        var (sin, cos) = MathF.SinCos(degrees * Angles.ToRadians);
        var drop = (way.Length() * sin / cos) + from.Y - target.Y;
        var speed = MathF.Sqrt(gravity * way.LengthSquared() / (2 * drop)) / cos;
        return drop > 0 && float.IsFinite(speed) ? speed * ((way.Direction() * cos) + (Vector3.UnitY * sin)) : null;
    }

    public void Initialize(int damage) => _damage = damage;

    public void PutInHand(Transform hand)
    {
        // A body would blend its own poses, and lag behind the hand.
        _grenadeRb.Enabled = false;
        Transform.SetParent(hand, keepWorldPose: false);
        _mainBody.SetActive(true);
    }

    /// <summary>Throws it, or puts it away if no arc leads to the target.</summary>
    public void Attack(Vector3 targetPoint)
    {
        if (LaunchVelocity(Transform.Position, targetPoint, _throwAngel, World.Physics.Gravity.Length()) is not { } velocity)
        {
            CancelAttack();
            return;
        }

        Transform.SetParent(null);
        (_grenadeRb.IsKinematic, _grenadeRb.Enabled) = (false, true);
        _grenadeRb.AngularVelocity = new Vector3(_rotationSpeed, _rotationSpeed, 0);
        _grenadeRb.Velocity = velocity;
        _throwAudio?.Play();
        Run(Fuse());
    }

    public void CancelAttack()
    {
        _grenadeRb.IsKinematic = true;
        World.Pools.GiveBack(this);
    }

    void IChecked.Check(ContentCheck check) => check.That(_throwAngel is > 0 and < 90, nameof(_throwAngel), "has to lie between 0 and 90 degrees.");

    private IEnumerator<Wait> Fuse()
    {
        yield return Wait.Seconds(_explosionDelay);

        using (var enemies = World.FindAround<IEnemyDamageable>(Transform.Position, _damageRadius, GameConfig.Instance.Enemy.General.EnemyLayer))
        {
            foreach (var enemy in enemies)
                enemy.ApplyDamage(_damage, isCharacter: false);
        }

        _mainBody.SetActive(false);
        _grenadeRb.IsKinematic = true;
        _explosionFX.Transform.Rotation = Quaternion.Identity;
        _explosionFX.Play();
        _audio.Play();
        World.Pools.GiveBack(this, _selfReleaseDelay);
    }
}
