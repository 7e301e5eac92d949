namespace Game.Entity;

/// <summary>Adds the events of what enters and leaves a zone.</summary>
public abstract class BaseZoneTurretModel : BaseTurretModel
{
    /// <summary>Comes just before each enter event, so that an idle turret is at work in time to hear it.</summary>
    public event Action? OnZoneTriggered;
    public event Action<IEnemyDamageable>? OnEnemyEnter;

    /// <summary>Not raised for an enemy that dies inside.</summary>
    public event Action<IEnemyDamageable>? OnEnemyExit;
    public event Action<CharacterController>? OnCharacterEnter;
    public event Action<CharacterController>? OnCharacterExit;
    public event Action<ITurret>? OnTurretEnter;
    public event Action<ITurret>? OnTurretExit;

    /// <summary>Request: report everything that is inside as entering again.</summary>
    public event Action? OnTriggerReload;

    public void CallZoneTriggeredEvent() => OnZoneTriggered?.Invoke();

    public void CallEnemyEnteredEvent(IEnemyDamageable enemy) => OnEnemyEnter?.Invoke(enemy);

    public void CallEnemyExitEvent(IEnemyDamageable enemy) => OnEnemyExit?.Invoke(enemy);

    public void CallChatacterEnterEvent(CharacterController character) => OnCharacterEnter?.Invoke(character);

    public void CallCharacterExitEvent(CharacterController character) => OnCharacterExit?.Invoke(character);

    public void CallTurretEnterEvent(ITurret turret) => OnTurretEnter?.Invoke(turret);

    public void CallTurretExitEvent(ITurret turret) => OnTurretExit?.Invoke(turret);

    public void CallTriggerReloadEvent() => OnTriggerReload?.Invoke();
}
