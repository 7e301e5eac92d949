/*
 * Keeps the state of one gun and announces each change to the views. State is written before its
 * event is raised, so handlers can read the new value. A shot takes three events: OnAiming asks
 * for a look along the line of fire, OnShoot asks for a bullet, and OnShooted reports that it was
 * fired.
 */
namespace Game.Entity.Weapon;

public sealed class WeaponModel : BaseModel
{
    private int _hitSoundIndex;

    public event Action? OnShow;
    public event Action? OnHide;
    public event Action? OnAiming;

    /// <summary>An enemy is in the line of fire.</summary>
    public event Action? OnShoot;

    /// <summary>A bullet has left it.</summary>
    public event Action? OnShooted;
    public event Action<Model?>? OnUpdateMesh;
    public event Action? OnMultiplyStatusUpdated;

    /// <summary>Nothing until the end of the first frame.</summary>
    public WeaponData? Data { get; private set; }

    /// <summary>
    /// Starts as an empty handler, which returns amounts unchanged, so damage can be calculated
    /// even before SetBoost.
    /// </summary>
    public BoostHandler BoostHandler { get; private set; } = new();

    public bool IsShowed { get; private set; }

    public bool IsMultiply { get; private set; }

    public void SetBoost(BoostHandler boostHandler) => BoostHandler = boostHandler;

    public void SetMultiplyStatus(bool status)
    {
        IsMultiply = status;
        OnMultiplyStatusUpdated?.Invoke();
    }

    /// <summary>The next sound of a shot, in turns.</summary>
    public AudioClip? GetHitAudio()
    {
        AudioClip? clip = null;
        // A sound found at index 2 makes the next index 3; a failed lookup makes it 1, and the
        // clip that the lookup put out is returned either way. Without Data there is no lookup,
        // and the result is null.
        _hitSoundIndex = Data?.TryGetNextSound(_hitSoundIndex, out clip) == true ? _hitSoundIndex + 1 : 1;
        return clip;
    }

    public void CallUpgradeEvent(WeaponData data)
    {
        Data = data;
        OnUpdateMesh?.Invoke(data.ModelMesh);
    }

    public void CallShowEvent()
    {
        IsShowed = true;
        OnShow?.Invoke();
    }

    public void CallHideEvent()
    {
        IsShowed = false;
        OnHide?.Invoke();
    }

    public void CallAimingEvent() => OnAiming?.Invoke();

    public void CallShootEvent() => OnShoot?.Invoke();

    public void CallOnShootedEvent() => OnShooted?.Invoke();
}
