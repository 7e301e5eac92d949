namespace Game.Entity;

public sealed partial class CharacterModel
{
    public event Action? OnWeaponEventStart;
    public event Action? OnWeaponEventOver;
    public event Action? OnWeaponActivate;
    public event Action? OnWeaponDeactivate;
    public event Action<WeaponData>? OnWeaponUpdated;

    /// <summary>The character begins to draw his gun.</summary>
    public event Action? OnAttackEnter;

    /// <summary>The gun is in his hand, and the fight begins.</summary>
    public event Action? OnAttackStateEnter;

    /// <summary>The fight is over, and he begins to put the gun away.</summary>
    public event Action? OnAttackStateExit;

    /// <summary>The gun is put away.</summary>
    public event Action? OnAttackStageExit;
    public event Action? OnShootingStateEnter;
    public event Action? OnMotionStateEnter;

    /// <summary>Raised in every frame in which the character should turn to his target.</summary>
    public event Action? OnTargetAim;

    /// <summary>Raised in every frame in which the character may shoot.</summary>
    public event Action? OnAiming;

    /// <summary>The character begins to walk with the gun in his hand.</summary>
    public event Action? OnStartShoot;
    public event Action? OnStopShoot;
    public event Action? OnShoot;
    public event Action? OnLeftShoot;
    public event Action? OnRightShoot;
    public event Action? OnOverlapUpdate;
    public event Action? OnTargetCatched;
    public event Action? OnTargetLost;

    /// <summary>The enemy that he shoots at.</summary>
    public IEnemyDamageable? Target { get; private set; }

    /// <summary>The nearest enemy that is too far away to shoot at.</summary>
    public IEnemyDamageable? Noticed { get; private set; }

    public bool IsTargetCatched => Target is not null;

    public bool IsTargetSame(IDamagable damagable) => Target is not null && ReferenceEquals(Target, damagable);

    public void CallTargetCatchedEvent(IEnemyDamageable damagable)
    {
        if (Target is null)
            OnShootingStateEnter?.Invoke();
        else
            Target.LostAsTarget();

        Target = damagable;
        damagable.SetAsTarget();
        OnTargetCatched?.Invoke();
    }

    /// <summary>Call it only while he has a target.</summary>
    public void CallTargetLostEvent()
    {
        Target!.LostAsTarget();
        Target = null;
        OnTargetLost?.Invoke();
        OnMotionStateEnter?.Invoke();
    }

    public void CallTargetNoticedEvent(IEnemyDamageable damagable)
    {
        if (ReferenceEquals(Noticed, damagable))
            return;

        Noticed?.LostAsTarget();
        Noticed = damagable;
        damagable.Noticed();
    }

    public void CallTargetUnnoticedEvent()
    {
        Noticed?.LostAsTarget();
        Noticed = null;
    }

    public void CallWeaponEventStart() => OnWeaponEventStart?.Invoke();

    public void CallWeaponEventOver() => OnWeaponEventOver?.Invoke();

    public void CallWeaponActivateEvent() => OnWeaponActivate?.Invoke();

    public void CallWeaponDeactivateEvent() => OnWeaponDeactivate?.Invoke();

    public void CallWeaponUpdatedEvent(WeaponData data) => OnWeaponUpdated?.Invoke(data);

    public void CallAttackEnterEvent() => OnAttackEnter?.Invoke();

    public void CallAttackStateEnterEvent() => OnAttackStateEnter?.Invoke();

    public void CallAttackStateExitEvent() => OnAttackStateExit?.Invoke();

    public void CallAttackStageExitEvent() => OnAttackStageExit?.Invoke();

    public void CallOverlapUpdateEvent() => OnOverlapUpdate?.Invoke();

    public void CallTargetAimEvent() => OnTargetAim?.Invoke();

    public void CallAimingEvent() => OnAiming?.Invoke();

    public void CallStartShootingEvent()
    {
        IsMotion = true;
        OnStartShoot?.Invoke();
    }

    public void CallStopShootingEvent()
    {
        IsMotion = false;
        OnStopShoot?.Invoke();
    }

    public void CallShootEvent() => OnShoot?.Invoke();

    public void CallLeftShootEvent() => OnLeftShoot?.Invoke();

    public void CallRightShootEvent() => OnRightShoot?.Invoke();
}
