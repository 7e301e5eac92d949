namespace Game.Entity;

/// <summary>State and events that all pooled projectiles share.</summary>
public abstract class BaseBulletModel : BaseModel
{
    /// <summary>The projectile goes back to its pool now.</summary>
    public event Action? OnLifeTimeOver;

    public int Damage { get; private set; }

    /// <summary>The damage counts as that of a hand weapon.</summary>
    public bool IsCharacter { get; private set; }

    /// <summary>The projectile flies, and has not hit anything yet.</summary>
    public bool IsInteractable { get; protected set; }

    public abstract BaseBulletData Data { get; }

    public void SetDamage(int value, bool isCharacter) => (Damage, IsCharacter) = (value, isCharacter);

    public void CallLifeTimeOver()
    {
        IsInteractable = false;
        OnLifeTimeOver?.Invoke();
    }
}
