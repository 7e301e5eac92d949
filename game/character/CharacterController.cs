using Game.Events;

namespace Game.Entity;

/// <summary>The player's character as other components see it: they steer, hurt, hunt and move him through this class.</summary>
public sealed class CharacterController : BaseController<CharacterModel, CharacterView>, IDamagableCharacter
{
    private IPerkBonusProvider _perkBonusProvider = null!;
    private Listeners _listeners = null!;

    public event Action? OnCharacterStoped;

    public bool IsMoving => model.IsMotion;

    public bool IsHauntingEnemiesMax => model.IsHauntingEnemiesMax;

    /// <summary>Alive, but with little health left.</summary>
    public bool IsWeak => model.CurrentHealth > 0 && model.CurrentHealth <= model.MaxHealth * GameConfig.Instance.UI.Damage.LowHealth;

    public BoostHandler GetBoost => model.BoostHandler;

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem) => _perkBonusProvider = characterLevelSystem.PerkBonusProvider;

    public Transform GetTransform() => Transform;

    public Vector3 GetPosition() => Transform.Position;

    public void AddHauntingEnemies(IEnemyDamageable enemy) => model.AddHauntingEnemies(enemy);

    public void RemoveHauntingEnemies(IEnemyDamageable enemy) => model.RemoveHauntingEnemies(enemy);

    public void ApplyDamage(int damage, bool isCharacter)
    {
        if (IsWatching)
            return;

        model.CallReceiveDamageEvent(damage);
        EventHolder<CharacterEvents.OnDamaged>.CallEvent(new());
    }

    /// <summary>Comes with every physics step in which the stick is held.</summary>
    /// <param name="direction">Of length 1, or zero while the stick rests in its middle.</param>
    public void CharacterInput(Vector3 direction, float pressForce) => model.CallPlayerInputEvent(direction, pressForce);

    public void CharacterInputOver() => model.CallPlayerInputOverEvent();

    public void ForceStopMotion() => model.CallPlayerInputOverEvent();

    public void SetPosition(Vector3 position) => model.CallSetToEvent(position);

    /// <summary>Puts him where he was last safe.</summary>
    public void SetCheckointPosition() => model.CallSetToEvent(GeneralSaveHandler.GetCheckPoint());

    /// <summary>Puts him where this place begins: at his parent.</summary>
    public void SetLocationDefaultPosition() => model.CallSetToEvent(Transform.Parent?.Position ?? Transform.Position);

    /// <inheritdoc cref="CharacterModel.IsWatching"/>
    public bool IsWatching
    {
        get => model.IsWatching;
        set => model.IsWatching = value;
    }

    /// <summary>The character shows a new gun and can't be steered until <see cref="WeaponEventOver"/>.</summary>
    public void WeaponEventStart()
    {
        model.CallLootOverEvent(isImmediately: true);
        model.CallWeaponActivateEvent();
        model.CallWeaponEventStart();
    }

    public void WeaponEventOver() => model.CallWeaponEventOver();

    /// <summary>Lets the character jump onto a seat and ride along until <see cref="GetOff"/>.</summary>
    public void Ride(Transform seat)
    {
        model.CallLootOverEvent(isImmediately: true);
        model.CallRideEvent(seat);
    }

    public void GetOff(Vector3 place) => model.CallRideOverEvent(place);

    /// <summary>Lets the character stop gathering and turn to the speaker of a dialogue.</summary>
    public void DialogueRotation(Vector3 target)
    {
        model.CallLootOverEvent(isImmediately: true);
        model.CallDialogueRotationEvent(target);
    }

    /// <summary>Call it after boosts were added.</summary>
    public void ActivatedBoost() => model.CallBoostActivateEvent();

    /// <summary>Call it after boosts were removed.</summary>
    public void DeactivateBoost() => model.CallBoostDeactivateEvent();

    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<TurretEvents.OnUpgradeProcessStart>(_ => model.CallHiddenOverlayDisableEvent())
        .On<TurretEvents.OnUpgradeProcessComplete>(_ => model.CallHiddenOverlayEnableEvent())
        .On<CameraEvents.OnCharacterFocusBlock>(_ => model.CallCharacterFocusBlockEvent())
        .On<CameraEvents.OnCharacterFocusUnblock>(_ => model.CallCharacterFocusUnblockEvent())
        .On<WaveEvents.OnLevelDefenceEnter>(_ => model.SetTerritoryAttackStatus(true))
        .On<WaveEvents.OnLevelDefenceExit>(_ => model.SetTerritoryAttackStatus(false))
        .On<LevelEvents.OnRestart>(_ => model.CallReInitEvent())
        .On<CharacterEvents.StartToolMultiply>(_ => model.CallBoostToolStartEvent())
        .On<CharacterEvents.CompleteToolMultiply>(_ => model.CallBoostToolCompleteEvent())
        .On<CharacterEvents.OnLevelUp>(_ => model.CallLevelUpEvent());

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _listeners.Add();
        model.OnStopMove += OnStopMove;
        _perkBonusProvider.OnPerksReInitialized += model.ResetHealth;
    }

    protected override void OnControllerStart() => model.CallInitializeEvent(_perkBonusProvider);

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        _listeners.Remove();
        model.OnStopMove -= OnStopMove;
        _perkBonusProvider.OnPerksReInitialized -= model.ResetHealth;
    }

    private void OnStopMove() => OnCharacterStoped?.Invoke();
}
