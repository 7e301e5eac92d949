namespace Game.Entity;

/// <summary>
/// A turret's ammunition, target and level, and the events by which its states and views talk. States raise requests
/// (search, turn, aim, attack); views do the work and raise the outcome (caught, lost, aimed, attacked, empty).
/// </summary>
public abstract class BaseTurretModel : BaseModel
{
    /// <summary>Request: search for a target once.</summary>
    public event Action? OnOverlapUpdate;
    public event Action? OnTargetCatched;
    public event Action? OnTargetLost;
    public event Action? OnTargetRotationStart;

    /// <summary>Request: turn one frame's way towards the target.</summary>
    public event Action? OnTargetRotation;
    public event Action? OnTargetRotationStop;

    /// <summary>Request: check whether the target is in the line of fire.</summary>
    public event Action? OnTargetAim;
    public event Action? OnTargetAimed;

    /// <summary>Request: fire a shot, or one frame of a ray. The target may have been lost earlier in the same frame.</summary>
    public event Action? OnAttack;

    /// <summary>A shot has left, and costs one unit of ammunition.</summary>
    public event Action? OnAttacked;

    /// <summary>A lasting attack begins: a ray, a salvo, or the work of a zone.</summary>
    public event Action? OnAttackStart;
    public event Action? OnAttackOver;
    public event Action? OnIdleEnter;
    public event Action? OnIdleExit;
    public event Action? OnVisualZoneDemonstrate;
    public event Action? OnVisualZoneActivate;
    public event Action? OnVisualZoneDeactivate;

    /// <summary>Where a ray ends in this frame.</summary>
    public event Action<Vector3>? OnHitPoint;
    public event Action? OnReloadStart;

    /// <summary>The magazine is full again.</summary>
    public event Action? OnReloaded;

    /// <summary>The pause after the refill is over, too.</summary>
    public event Action? OnReloadCompleted;
    public event Action<float>? OnUpdateAmmoStatus;

    /// <summary>With the count before and after.</summary>
    public event Action<float, float>? OnSmoothUpdateAmmoStatus;
    public event Action? OnAmmoEmpty;

    public int Ammo { get; private set; }

    public IEnemyDamageable? Target { get; private set; }

    public IPerkBonusProvider PerkBonusProvider { get; set; } = null!;

    public GeneralTurretData GeneralData => GetGeneralData();

    public bool IsTargetCatched => Target is not null;

    public bool IsAmmoEmpty => Ammo == 0;

    public bool IsAmmoFull => Ammo == GeneralData.Reload.AmmoCapacity;

    /// <summary>Of one shot or tick, with the perks that count now.</summary>
    public int Damage => PerkBonusProvider.ModifyTurretDamageByPerks(GeneralData.Attack.Damage);

    /// <summary>Metres within which it searches, with the perks that count now.</summary>
    public float Range => PerkBonusProvider.ModifyTurretAttackRangeByPerks(GeneralData.Overlap.OverlapRadius);

    public abstract GeneralTurretData GetGeneralData();

    /// <summary>Replaces the level's values, if they are of this kind.</summary>
    public abstract void SetDatas(GeneralTurretData? bundle);

    public bool IsTargetSame(IDamagable? damagable) => Target is not null && ReferenceEquals(Target, damagable);

    public void UpdateAmmo(int ammo)
    {
        var before = Ammo;
        Ammo = Math.Clamp(ammo, 0, GeneralData.Reload.AmmoCapacity);
        CallSmoothUpdateAmmoStatusEvent(before, Ammo);
    }

    /// <summary>Fills the magazine of a new turret.</summary>
    public void CallIdleEvent()
    {
        Ammo = GeneralData.Reload.AmmoCapacity;
        CallUpdateAmmoStatusEvent(Ammo);
    }

    public void CallReloadedEvent()
    {
        Ammo = GeneralData.Reload.AmmoCapacity;
        OnReloaded?.Invoke();
    }

    public void CallAttackEvent()
    {
        if (!IsAmmoEmpty)
            OnAttack?.Invoke();
    }

    public void CallTargetCatchedEvent(IEnemyDamageable damagable)
    {
        Target = damagable;
        OnTargetCatched?.Invoke();
    }

    public void CallTargetLostEvent()
    {
        Target = null;
        OnTargetLost?.Invoke();
    }

    public void CallHitPointEvent(Vector3 hitPoint) => OnHitPoint?.Invoke(hitPoint);

    public void CallUpdateAmmoStatusEvent(int currentAmmoCapacity) => OnUpdateAmmoStatus?.Invoke(currentAmmoCapacity);

    public void CallSmoothUpdateAmmoStatusEvent(int ammoBefore, int currentAmmo) => OnSmoothUpdateAmmoStatus?.Invoke(ammoBefore, currentAmmo);

    public void CallOverlapUpdateEvent() => OnOverlapUpdate?.Invoke();

    public void CallTargetRotationStartEvent() => OnTargetRotationStart?.Invoke();

    public void CallTargetRotationEvent() => OnTargetRotation?.Invoke();

    public void CallTargetRotationStopEvent() => OnTargetRotationStop?.Invoke();

    public void CallTargetAimEvent() => OnTargetAim?.Invoke();

    public void CallTargetAimedEvent() => OnTargetAimed?.Invoke();

    public void CallAttackedEvent() => OnAttacked?.Invoke();

    public void CallAttackStartEvent() => OnAttackStart?.Invoke();

    public void CallAttackOverEvent() => OnAttackOver?.Invoke();

    public void CallIdleEnterEvent() => OnIdleEnter?.Invoke();

    public void CallIdleExitEvent() => OnIdleExit?.Invoke();

    public void CallReloadStartEvent() => OnReloadStart?.Invoke();

    public void CallReloadCompletedEvent() => OnReloadCompleted?.Invoke();

    public void CallAmmoEmptyEvent() => OnAmmoEmpty?.Invoke();

    public void CallVisualZoneDemonstrate() => OnVisualZoneDemonstrate?.Invoke();

    public void CallVisualZoneActivateEvent() => OnVisualZoneActivate?.Invoke();

    public void CallVisualZoneDeactivateEvent() => OnVisualZoneDeactivate?.Invoke();
}
