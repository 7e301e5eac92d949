using Game.Events;

namespace Game.Entity;

/// <summary>The player's character, for everybody else: who steers, hurts, hunts or moves him comes here.</summary>
public sealed class CharacterController : BaseController<CharacterModel, CharacterView>, IDamagableCharacter
{
    private IPerkBonusProvider _perkBonusProvider = null!;

    public event Action? OnCharacterStoped;

    public bool IsHauntingEnemiesMax => model.IsHauntingEnemiesMax;

    public BoostHandler GetBoost => model.BoostHandler;

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem) => _perkBonusProvider = characterLevelSystem.PerkBonusProvider;

    public Transform GetTransform() => Transform;

    public Vector3 GetPosition() => Transform.Position;

    public void AddHauntingEnemies(IEnemyDamageable enemy) => model.AddHauntingEnemies(enemy);

    public void RemoveHauntingEnemies(IEnemyDamageable enemy) => model.RemoveHauntingEnemies(enemy);

    public void ApplyDamage(int damage, bool isCharacter)
    {
        model.CallReceiveDamageEvent(damage);
        EventHolder<CharacterEvents.OnDamaged>.CallEvent(new());
    }

    /// <summary>Comes with every physics step in which the stick is held.</summary>
    /// <param name="direction">Of length 1, or zero while the stick rests in its middle.</param>
    public void CharacterInput(Vector3 direction, float pressForce) => model.CallPlayerInputEvent(direction, pressForce);

    public void CharacterInputOver() => model.CallPlayerInputOverEvent();

    public void ForceStopMotion() => model.CallPlayerInputOverEvent();

    /// <summary>Puts him where he was last safe.</summary>
    public void SetCheckointPosition() => model.CallSetToEvent(GeneralSaveHandler.GetCheckPoint());

    /// <summary>Puts him where this place begins: at his parent.</summary>
    public void SetLocationDefaultPosition() => model.CallSetToEvent(Transform.Parent?.Position ?? Transform.Position);

    /// <summary>He shows a new gun and can't be steered until <see cref="WeaponEventOver"/>.</summary>
    public void WeaponEventStart()
    {
        model.CallWeaponActivateEvent();
        model.CallWeaponEventStart();
    }

    public void WeaponEventOver() => model.CallWeaponEventOver();

    /// <summary>He leaves everything and turns to somebody who speaks to him.</summary>
    public void DialogueRotation(Vector3 target)
    {
        model.CallLootOverEvent(isImmediately: true);
        model.CallDialogueRotationEvent(target);
    }

    /// <summary>Call it after boosts were added.</summary>
    public void ActivatedBoost() => model.CallBoostActivateEvent();

    /// <summary>Call it after boosts were removed.</summary>
    public void DeactivateBoost() => model.CallBoostDeactivateEvent();

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        EventHolder<TurretEvents.OnUpgradeProcessStart>.AddListener(OnUpgradeProcessStart);
        EventHolder<TurretEvents.OnUpgradeProcessComplete>.AddListener(OnUpgradeProcessComplete);
        EventHolder<CameraEvents.OnCharacterFocusBlock>.AddListener(OnCharacterFocusBlock);
        EventHolder<CameraEvents.OnCharacterFocusUnblock>.AddListener(OnCharacterFocusUnblock);
        EventHolder<WaveEvents.OnLevelDefenceEnter>.AddListener(OnLevelDefenceEnter);
        EventHolder<WaveEvents.OnLevelDefenceExit>.AddListener(OnLevelDefenceExit);
        EventHolder<LevelEvents.OnRestart>.AddListener(OnRestart);
        EventHolder<CharacterEvents.StartToolMultiply>.AddListener(OnToolMultiplyStart);
        EventHolder<CharacterEvents.CompleteToolMultiply>.AddListener(OnToolMultiplyComplete);
        EventHolder<CharacterEvents.OnLevelUp>.AddListener(OnLevelUp);
        model.OnStopMove += OnStopMove;
        _perkBonusProvider.OnPerksReInitialized += model.ResetHealth;
    }

    protected override void OnControllerStart() => model.CallInitializeEvent(_perkBonusProvider);

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        EventHolder<TurretEvents.OnUpgradeProcessStart>.RemoveListener(OnUpgradeProcessStart);
        EventHolder<TurretEvents.OnUpgradeProcessComplete>.RemoveListener(OnUpgradeProcessComplete);
        EventHolder<CameraEvents.OnCharacterFocusBlock>.RemoveListener(OnCharacterFocusBlock);
        EventHolder<CameraEvents.OnCharacterFocusUnblock>.RemoveListener(OnCharacterFocusUnblock);
        EventHolder<WaveEvents.OnLevelDefenceEnter>.RemoveListener(OnLevelDefenceEnter);
        EventHolder<WaveEvents.OnLevelDefenceExit>.RemoveListener(OnLevelDefenceExit);
        EventHolder<LevelEvents.OnRestart>.RemoveListener(OnRestart);
        EventHolder<CharacterEvents.StartToolMultiply>.RemoveListener(OnToolMultiplyStart);
        EventHolder<CharacterEvents.CompleteToolMultiply>.RemoveListener(OnToolMultiplyComplete);
        EventHolder<CharacterEvents.OnLevelUp>.RemoveListener(OnLevelUp);
        model.OnStopMove -= OnStopMove;
        _perkBonusProvider.OnPerksReInitialized -= model.ResetHealth;
    }

    private void OnUpgradeProcessStart(TurretEvents.OnUpgradeProcessStart e) => model.CallHiddenOverlayDisableEvent();

    private void OnUpgradeProcessComplete(TurretEvents.OnUpgradeProcessComplete e) => model.CallHiddenOverlayEnableEvent();

    private void OnCharacterFocusBlock(CameraEvents.OnCharacterFocusBlock e) => model.CallCharacterFocusBlockEvent();

    private void OnCharacterFocusUnblock(CameraEvents.OnCharacterFocusUnblock e) => model.CallCharacterFocusUnblockEvent();

    private void OnLevelDefenceEnter(WaveEvents.OnLevelDefenceEnter e) => model.SetTerritoryAttackStatus(true);

    private void OnLevelDefenceExit(WaveEvents.OnLevelDefenceExit e) => model.SetTerritoryAttackStatus(false);

    private void OnRestart(LevelEvents.OnRestart e) => model.CallReInitEvent();

    private void OnToolMultiplyStart(CharacterEvents.StartToolMultiply e) => model.CallBoostToolStartEvent();

    private void OnToolMultiplyComplete(CharacterEvents.CompleteToolMultiply e) => model.CallBoostToolCompleteEvent();

    private void OnLevelUp(CharacterEvents.OnLevelUp e) => model.CallLevelUpEvent();

    private void OnStopMove() => OnCharacterStoped?.Invoke();
}
