namespace Game.Entity.Guns;

/// <summary>State and events that the views of a hand weapon share.</summary>
public sealed class WeaponModel(Clock clock) : MVC.Model
{
    private double _nextShotAt;

    public event Action? OnShow;

    public event Action? OnImmediatelyHide;

    public event Action? OnAimStart;

    /// <summary>Comes with every frame in which the character aims.</summary>
    public event Action? OnAiming;

    public event Action? OnAimComplete;

    /// <summary>Fire now.</summary>
    public event Action<Aim>? OnShoot;

    /// <summary>A gun has fired.</summary>
    public event Action<Gun>? OnShooted;

    public event Action? OnMultiplyStatusUpdated;

    public WeaponData? Data { get; private set; }

    /// <summary>The boosts of the character who holds the weapon.</summary>
    public BoostHandler BoostHandler { get; private set; } = new();

    /// <summary>The guns can be seen.</summary>
    public bool IsActive { get; private set; }

    /// <summary>The damage is multiplied for a while.</summary>
    public bool IsMultiply { get; private set; }

    /// <summary>The last shot is long enough ago.</summary>
    public bool IsShootPossible => clock.Now >= _nextShotAt;

    public void SetBoost(BoostHandler boostHandler) => BoostHandler = boostHandler;

    public void SetActiveStatus(bool isActive) => IsActive = isActive;

    public void SetMultiplyStatus(bool isMultiply)
    {
        IsMultiply = isMultiply;
        OnMultiplyStatusUpdated?.Invoke();
    }

    /// <summary>Allows the next shot at once.</summary>
    public void ShootPossible() => _nextShotAt = 0;

    public void ShootUnpossible(float seconds)
    {
        // Shots wait for the next frame. The time that this costs is taken off the next pause, so that guns keep their
        // rhythm, and their damage, at any frame rate.
        var late = clock.Now - _nextShotAt;
        _nextShotAt = clock.Now + seconds - (late < clock.FrameDelta ? late : 0);
    }

    public void CallShowEvent() => OnShow?.Invoke();

    public void CallImmediatelyHideEvent() => OnImmediatelyHide?.Invoke();

    public void CallAimStartEvent() => OnAimStart?.Invoke();

    public void CallAimingEvent() => OnAiming?.Invoke();

    public void CallAimCompleteEvent() => OnAimComplete?.Invoke();

    public void CallUpgradeEvent(WeaponData data) => Data = data;

    public void CallShootEvent(Aim aim)
    {
        if (IsShootPossible)
            OnShoot?.Invoke(aim);
    }

    public void CallShootedEvent(Gun gun) => OnShooted?.Invoke(gun);
}

/// <summary>The line from the character towards his target.</summary>
/// <param name="Origin">Above his feet, as high as the muzzle.</param>
/// <param name="Direction">Of length 1, and level.</param>
/// <param name="Distance">Metres to the target.</param>
public readonly record struct Aim(Vector3 Origin, Vector3 Direction, float Distance)
{
    public Vector3 Target => Origin + (Direction * Distance);
}
