/*
 * The weapon is made and equipped once at the start, and then an endless routine takes it through
 * drawing, firing and putting away. The routine only switches the aiming flag; the aiming itself
 * is done after each frame while the flag is set. Animator triggers and layer weights change along
 * with the weapon's state, so both have to be kept in step.
 */
namespace Dev;

/// <summary>
/// Shows one level of the gun on the shooting range: he draws it, fires at the target before him, puts it away, and
/// begins again.
/// </summary>
public sealed class Marksman : Component
{
    [Authored] private readonly WeaponData _gun = null!;
    [Authored] private readonly Transform _rightHand = null!;
    [Authored] private readonly Transform _leftHand = null!;
    [Authored, FillsItself] private readonly Animator _animator = null!;

    /// <summary>Seconds that he fires.</summary>
    [Authored] private readonly float _firing = 5;

    [Inject] private readonly InjectFabricaMethod _fabrica = null!;

    private bool _isAiming;

    /// <summary>Nothing before the first frame is over.</summary>
    public IWeapon? Weapon { get; private set; }

    protected override void OnStart()
    {
        // The weapon must be there before the routine starts, which uses it at once.
        Equip(_fabrica.GetObject<IWeapon>((Component)_gun.Weapon)!);
        Run(Show());
    }

    protected override void OnAfterFrame()
    {
        // The flag is set only by the routine, hence after equipping, so the weapon can't be null
        // here.
        if (_isAiming)
            Weapon!.Aiming();
    }

    private void Equip(IWeapon weapon)
    {
        Weapon = weapon;
        weapon.Initialize(new BoostHandler());
        weapon.ImmediatelyHide();
        // The weapon tells of each shot, and the animator answers with the matching recoil
        // trigger, so the animation follows the weapon's own rate of fire.
        weapon.OnShooted += () => _animator.Trigger("Shoot");
        weapon.OnRightShoot += () => _animator.Trigger("RightShoot");
        weapon.OnLeftShoot += () => _animator.Trigger("LeftShoot");

        // A single weapon needs only the right hand, a pair needs both.
        if (weapon is ISingleWeapon single)
            single.PutInHand(_rightHand);
        else if (weapon is IDoubleWeapon pair)
            pair.PutInHands(_rightHand, _leftHand);

        weapon.Upgrade(_gun);
    }

    private IEnumerator<Wait> Show()
    {
        while (true)
        {
            _animator.Set("WeaponIndex", _gun.WeaponAnimationIndex);
            SetLayers(attack: 0, handling: 1);
            _animator.Trigger("WeaponTakeOut");
            _animator.Trigger("ShootingAttackEnter");
            _animator.Trigger("ShootingEnter");
            Weapon!.Show();
            yield return Wait.Seconds(0.5f);

            SetLayers(attack: 1, handling: 0);
            // Aiming is begun before the flag lets the per-frame calls through, and below the flag
            // is cleared before aiming is completed, so those calls fall only between the two.
            Weapon.AimStart();
            _isAiming = true;
            yield return Wait.Seconds(_firing);

            _isAiming = false;
            Weapon.AimComplete();
            SetLayers(attack: 0, handling: 1);
            _animator.Trigger("WeaponPutDown");
            _animator.Trigger("MotionEnter");
            yield return Wait.Seconds(1);
        }
    }

    /// <summary>
    /// Layer 1 carries the attack and layer 2 the handling of the weapon. Callers give one of them
    /// 1 and the other 0.
    /// </summary>
    private void SetLayers(float attack, float handling)
    {
        _animator.SetWeight(1, attack);
        _animator.SetWeight(2, handling);
    }
}
