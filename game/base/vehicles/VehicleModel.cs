using Game.Entity.Motorbike;

namespace Game.Entity;

/// <summary>The health of a vehicle that the player defends, and what its views hear of it.</summary>
public abstract class VehicleModel : BaseModel
{
    private int _currentHealth;
    private bool _destuctered;
    private int _legsToRide;

    /// <summary>Health is full again. True if the player was revived and the wave goes on.</summary>
    public event Action<bool>? OnRestore;

    /// <summary>Comes before <see cref="OnRestore"/>: whatever damage is to be seen goes.</summary>
    public event Action? OnRepair;

    /// <summary>A change of perks has filled its health.</summary>
    public event Action? OnHealthReset;
    public event Action? OnHealthInit;
    public event Action? OnHealthActivate;

    /// <summary>In per cent.</summary>
    public event Action<float>? OnHealthUpdate;
    public event Action? OnDamaged;

    /// <summary>Health has fallen below 1 %. Raised only once until the vehicle is restored.</summary>
    public event Action? OnPreDestroyed;
    public event Action? OnHealthOver;
    public event Action? OnDestroyed;

    /// <summary>The vehicle looks more broken. Carries the place of the new look in the sequence.</summary>
    public event Action<int>? OnStageChanged;
    public event Action? OnExplosion;
    public event Action? OnHighlight;
    public event Action? OnMotionStart;
    public event Action? OnMotionStop;

    /// <summary>The vehicle is put at this stop of its route.</summary>
    public event Action<int>? OnMotionProgressSet;

    /// <summary>One component answers each of these questions. Without it, there is no place.</summary>
    public Func<Vector3, AttackPlace?>? OnAttackPlacesRequest { get; set; }

    /// <inheritdoc cref="OnAttackPlacesRequest"/>
    public Func<bool>? IsFreeAttackPlaceExist { get; set; }

    [Authored]
    public BaseObjectData Data { get; private set; } = null!;

    public virtual int MaxHealth => Data.Health;

    public bool IsDestroyed => _currentHealth == 0;

    /// <summary>Restores full health but not the look, unless the vehicle is lost: that takes <see cref="Restore"/>.</summary>
    public void ResetHealth()
    {
        if (IsDestroyed)
            return;

        _currentHealth = MaxHealth;
        OnHealthReset?.Invoke();
    }

    public void Restore(bool isReview)
    {
        MakeWhole();
        OnRepair?.Invoke();
        OnRestore?.Invoke(isReview);
    }

    public virtual void CallReceiveDamageEvent(int damage)
    {
        if (IsDestroyed)
            return;

        _currentHealth = Math.Max(0, _currentHealth - damage);
        var percentage = _currentHealth * 100f / MaxHealth;
        OnHealthUpdate?.Invoke(percentage);
        OnDamaged?.Invoke();

        if (percentage < 1 && !_destuctered)
        {
            OnPreDestroyed?.Invoke();
            _destuctered = true;
        }

        if (!IsDestroyed)
            return;

        OnHealthOver?.Invoke();
        OnDestroyed?.Invoke();
    }

    public AttackPlace? CallAttackPlaceRequestEvent(Vector3 position) => OnAttackPlacesRequest?.Invoke(position);

    public bool IsFreeAttackPlaceExitEvent() => IsFreeAttackPlaceExist?.Invoke() == true;

    public void CallHealthActivateEvent() => OnHealthActivate?.Invoke();

    public void CallStageChangedEvent(int stage) => OnStageChanged?.Invoke(stage);

    public void CallExplosionEvent() => OnExplosion?.Invoke();

    public void CallHighlightEvent() => OnHighlight?.Invoke();

    /// <summary>Rides one leg of the route. During a ride, it adds a leg to that ride.</summary>
    public void CallMotionStartEvent()
    {
        if (++_legsToRide == 1)
            OnMotionStart?.Invoke();
    }

    /// <summary>A leg is over. The vehicle stops unless it has another one to ride.</summary>
    public void CallMotionStopEvent()
    {
        _legsToRide = Math.Max(0, _legsToRide - 1);

        if (_legsToRide == 0)
            OnMotionStop?.Invoke();
    }

    protected void StartLife()
    {
        MakeWhole();
        OnHealthInit?.Invoke();

        if (MotoSaveHandler.ProgressIndex is > 0 and var progress)
            StandAtStop(progress - 1);
    }

    protected void StandAtStop(int index) => OnMotionProgressSet?.Invoke(index);

    private void MakeWhole() => (_currentHealth, _destuctered) = (MaxHealth, false);
}
