/*
 * Stands between the game and one gun's model: calls from the character and global events become
 * changes of the model, to which the views react. The listeners for upgrades and multiplied damage
 * are built on awake, and are added and removed as the controller is enabled and disabled. A shot
 * travels the other way, from the model through OnShot to the sound handler and then to OnShooted.
 */
using Game.Events;

namespace Game.Entity.Weapon;

/// <summary>
/// One gun for all levels, which changes its looks and its damage in place. The character has it or the newer guns, never
/// both: each of them would count an upgrade.
/// </summary>
public sealed class WeaponController : BaseController<WeaponModel, WeaponView>
{
    private SoundHandler _soundHandler = null!;
    private IPerkBonusProvider _perkBonusProvider = null!;
    private Listeners _listeners = null!;

    public event Action? OnShooted;

    private static LevelWeaponContainer Levels => GameConfig.Instance.Weapon.LevelWeaponContainer;

    [Inject]
    public void Construct(SoundHandler soundHandler, ICharacterLevelSystem characterLevelSystem) =>
        (_soundHandler, _perkBonusProvider) = (soundHandler, characterLevelSystem.PerkBonusProvider);

    public void Initialize(BoostHandler boostHandler) => model.SetBoost(boostHandler);

    public void Show() => model.CallShowEvent();

    public void Hide() => model.CallHideEvent();

    public void Aiming() => model.CallAimingEvent();

    /// <summary>
    /// Builds the listeners without adding them; OnControllerEnable does that, so this has to run
    /// before it.
    /// </summary>
    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<UpgradeWeaponEvents.OnClaimUpgrade>(_ => WeaponLevels.Raise(model.CallUpgradeEvent, _perkBonusProvider))
        .On<UpgradeWeaponEvents.OnDowngrade>(_ => WeaponLevels.Lower(model.CallUpgradeEvent))
        .On<CharacterEvents.StartWeaponMultiply>(_ => model.SetMultiplyStatus(true))
        .On<CharacterEvents.CompleteWeaponMultiply>(_ => model.SetMultiplyStatus(false));

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnShooted += OnShot;
        _listeners.Add();
    }

    protected override void OnControllerStart() => Run(InitializeWeapon());

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnShooted -= OnShot;
        _listeners.Remove();
    }

    private IEnumerator<Wait> InitializeWeapon()
    {
        // An upgrade announces its mesh once, and a view that subscribes afterwards doesn't get
        // it. The wait leaves the rest of the frame for subscribing.
        yield return Wait.EndOfFrame;

        // If no weapon is found, Data stays as it was, and as long as it is null FireWeaponView
        // requests no bullet.
        if (Levels.TryGetBestWeaponUpTo(CharacterSaveHandler.WeaponLevel, out var data))
            model.CallUpgradeEvent(data);
    }

    private void OnShot()
    {
        // Without a clip the shot is silent, but it is still reported below.
        if (model.GetHitAudio() is { } clip)
            _soundHandler.PlayShoot(clip);

        OnShooted?.Invoke();
    }
}

public abstract class WeaponView : Initiable<WeaponModel>;
