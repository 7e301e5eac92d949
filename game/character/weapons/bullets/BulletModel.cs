namespace Game.Entity.Guns;

/// <summary>A bullet of a hand weapon.</summary>
public sealed class BulletModel : MVC.Model
{
    /// <summary>Comes with the spread.</summary>
    public event Action<Vector3>? OnFire;

    public event Action? OnTriggered;

    /// <summary>The bullet has hit an enemy. Comes after <see cref="OnTriggered"/>.</summary>
    public event Action? OnZombieTriggered;

    public int Damage { get; private set; }

    public bool IsCharacter { get; private set; }

    /// <summary>The bullet flies, and has not hit anything yet.</summary>
    public bool IsInteractable { get; private set; }

    public void SetDamage(int value, bool isCharacter) => (Damage, IsCharacter) = (value, isCharacter);

    public void CallFireEvent(Vector3 shootingSpread)
    {
        IsInteractable = true;
        OnFire?.Invoke(shootingSpread);
    }

    public void CallTriggeredEvent()
    {
        IsInteractable = false;
        OnTriggered?.Invoke();
    }

    public void CallZombieTriggeredEvent() => OnZombieTriggered?.Invoke();

    /// <summary>The bullet has come to the end of its reach, where it does no more damage.</summary>
    public void CallLifeTimeOver() => IsInteractable = false;
}
