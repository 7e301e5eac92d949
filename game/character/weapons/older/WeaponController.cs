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

    public event Action? OnShooted;

    private static LevelWeaponContainer Levels => GameConfig.Instance.Weapon.LevelWeaponContainer;

    [Inject]
    public void Construct(SoundHandler soundHandler, ICharacterLevelSystem characterLevelSystem) =>
        (_soundHandler, _perkBonusProvider) = (soundHandler, characterLevelSystem.PerkBonusProvider);

    public void Initialize(BoostHandler boostHandler) => model.SetBoost(boostHandler);

    public void Show() => model.CallShowEvent();

    public void Hide() => model.CallHideEvent();

    public void Aiming() => model.CallAimingEvent();

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnShooted += OnShot;
        EventHolder<UpgradeWeaponEvents.OnClaimUpgrade>.AddListener(OnClaimUpgrade);
        EventHolder<UpgradeWeaponEvents.OnDowngrade>.AddListener(OnDowngrade);
        EventHolder<CharacterEvents.StartWeaponMultiply>.AddListener(OnMultiplyStart);
        EventHolder<CharacterEvents.CompleteWeaponMultiply>.AddListener(OnMultiplyComplete);
    }

    protected override void OnControllerStart() => Run(InitializeWeapon());

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnShooted -= OnShot;
        EventHolder<UpgradeWeaponEvents.OnClaimUpgrade>.RemoveListener(OnClaimUpgrade);
        EventHolder<UpgradeWeaponEvents.OnDowngrade>.RemoveListener(OnDowngrade);
        EventHolder<CharacterEvents.StartWeaponMultiply>.RemoveListener(OnMultiplyStart);
        EventHolder<CharacterEvents.CompleteWeaponMultiply>.RemoveListener(OnMultiplyComplete);
    }

    private IEnumerator<Wait> InitializeWeapon()
    {
        yield return Wait.EndOfFrame;

        if (Levels.TryGetBestWeaponUpTo(CharacterSaveHandler.WeaponLevel, out var data))
            model.CallUpgradeEvent(data);
    }

    private void OnShot()
    {
        if (model.GetHitAudio() is { } clip)
            _soundHandler.PlayShoot(clip);

        OnShooted?.Invoke();
    }

    private void OnMultiplyStart(CharacterEvents.StartWeaponMultiply e) => model.SetMultiplyStatus(true);

    private void OnMultiplyComplete(CharacterEvents.CompleteWeaponMultiply e) => model.SetMultiplyStatus(false);

    private void OnClaimUpgrade(UpgradeWeaponEvents.OnClaimUpgrade e) => WeaponLevels.Raise(model.CallUpgradeEvent, _perkBonusProvider);

    private void OnDowngrade(UpgradeWeaponEvents.OnDowngrade e) => WeaponLevels.Lower(model.CallUpgradeEvent);
}
