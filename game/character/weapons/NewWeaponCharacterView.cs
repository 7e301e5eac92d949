/*
 * Relays the character model's drawing, aiming and restoring events to the weapon he holds now,
 * and passes that weapon's shots back to the model. TakeFirstWeapon makes the first weapon after a
 * wait; later ones come through WeaponLevels, which calls InitializeWeapon if the new level has a
 * weapon. InitializeWeapon puts the old object away before it sets up its successor. What must
 * outlast a single weapon, whether it is drawn and whether its damage is multiplied, is therefore
 * kept here.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Holds the gun of the character's level. Each level is a new object; a change in the middle of a fight comes up aiming.</summary>
public sealed class NewWeaponCharacterView : CharacterView
{
    [Authored] private readonly Transform _rightHandWeaponPoint = null!;
    [Authored] private readonly Transform _leftHandWeaponPoint = null!;

    private IWeapon? _weapon;
    /// <summary>
    /// Kept apart from the weapon's own IsActive, because the model's events can come while there
    /// is no weapon yet, and because IsActive may still be true after the aiming has ended.
    /// </summary>
    private bool _isDrawn;
    private InjectFabricaMethod _fabrica = null!;
    /// <summary>
    /// A new weapon's model starts unmultiplied, so InitializeWeapon hands this on; otherwise a
    /// level gained during the bonus would end it early.
    /// </summary>
    private bool _isMultiplyStatus;
    private IPerkBonusProvider _perkBonusProvider = null!;
    private Listeners _listeners = null!;

    private static LevelWeaponContainer Levels => GameConfig.Instance.Weapon.LevelWeaponContainer;

    [Inject]
    public void Construct(InjectFabricaMethod fabrica, ICharacterLevelSystem characterLevelSystem) =>
        (_fabrica, _perkBonusProvider) = (fabrica, characterLevelSystem.PerkBonusProvider);

    /// <summary>
    /// Only builds the listeners. They begin to hear events with Add in OnSubscribeEvents, which
    /// needs this to have run before.
    /// </summary>
    public override void OnInitializing() => _listeners = new Listeners()
        .On<UpgradeWeaponEvents.OnClaimUpgrade>(_ => WeaponLevels.Raise(InitializeWeapon, _perkBonusProvider))
        .On<UpgradeWeaponEvents.OnDowngrade>(_ => WeaponLevels.Lower(InitializeWeapon))
        .On<CharacterEvents.StartWeaponMultiply>(_ => SetMultiplyStatus(true))
        .On<CharacterEvents.CompleteWeaponMultiply>(_ => SetMultiplyStatus(false));

    public override void OnSubscribeEvents()
    {
        Model.OnWeaponActivate += OnWeaponActivate;
        Model.OnRestore += OnRestore;
        Model.OnAttackStateEnter += OnAttackStateEnter;
        Model.OnAiming += OnAiming;
        Model.OnAttackStateExit += OnAttackStateExit;
        _listeners.Add();
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnWeaponActivate -= OnWeaponActivate;
        Model.OnRestore -= OnRestore;
        Model.OnAttackStateEnter -= OnAttackStateEnter;
        Model.OnAiming -= OnAiming;
        Model.OnAttackStateExit -= OnAttackStateExit;
        _listeners.Remove();
    }

    protected override void OnStart() => Run(TakeFirstWeapon());

    private void OnWeaponActivate()
    {
        _isDrawn = true;
        _weapon?.Show();
    }

    private void OnRestore()
    {
        _isDrawn = false;
        _weapon?.ImmediatelyHide();
    }

    private void OnAttackStateEnter()
    {
        _isDrawn = true;
        _weapon?.AimStart();
    }

    private void OnAiming() => _weapon?.Aiming();

    private void OnAttackStateExit()
    {
        _isDrawn = false;
        _weapon?.AimComplete();
    }

    private void SetMultiplyStatus(bool status)
    {
        _isMultiplyStatus = status;
        _weapon?.SetMultiplyStatus(status);
    }

    private IEnumerator<Wait> TakeFirstWeapon()
    {
        // Events that come during this wait find no weapon and leave their mark only in _isDrawn,
        // which is read below.
        yield return Wait.EndOfFrame;

        if (Levels.TryGetBestWeaponUpTo(CharacterSaveHandler.WeaponLevel, out var data))
            InitializeWeapon(data);

        // An enemy was in range when the scene began, so he drew before the gun was made.
        if (_isDrawn)
            _weapon?.Show();
    }

    private void InitializeWeapon(WeaponData data)
    {
        // Has to run before _weapon is overwritten, since it works on the old weapon through that
        // field.
        var wasActive = PutAway();
        var weapon = _weapon = _fabrica.GetObject<IWeapon>((Component)data.Weapon)!;
        weapon.Initialize(Model.BoostHandler);

        if (wasActive)
            weapon.AimStart();
        else
            weapon.ImmediatelyHide();

        // The base controllers raise OnShooted for a single gun, and the left or right event for a
        // pair, so listening to all three still reports each shot once. PutAway must take off the
        // same three.
        weapon.OnShooted += Model.CallShootEvent;
        weapon.OnRightShoot += Model.CallRightShootEvent;
        weapon.OnLeftShoot += Model.CallLeftShootEvent;

        if (weapon is ISingleWeapon single)
            single.PutInHand(_rightHandWeaponPoint);
        else if (weapon is IDoubleWeapon pair)
            pair.PutInHands(_rightHandWeaponPoint, _leftHandWeaponPoint);

        Model.CallWeaponUpdatedEvent(data);
        weapon.Upgrade(data);
        weapon.SetMultiplyStatus(_isMultiplyStatus);
    }

    /// <summary>Gives the present gun up, and tells whether it was out.</summary>
    private bool PutAway()
    {
        if (_weapon is null)
            return false;

        _weapon.OnShooted -= Model.CallShootEvent;
        _weapon.OnRightShoot -= Model.CallRightShootEvent;
        _weapon.OnLeftShoot -= Model.CallLeftShootEvent;
        // The guns of a pair hang on the hands and not under the weapon. This brings them back, so
        // that they go when the weapon's object is destroyed.
        _weapon.PreDestroy();

        // A gun that is shrinking away can still be seen, but its successor must not come out.
        var wasActive = _weapon.IsActive && _isDrawn;

        if (wasActive)
            _weapon.AimComplete();

        ((Component)_weapon).Object.Destroy();
        _weapon = null;
        return wasActive;
    }
}
