namespace Game.Entity;

/// <summary>An object that the player breaks to gather what is in it.</summary>
public sealed class LootableController : Component
{
    [Authored] private readonly LootableData _data = null!;

    private int _health;

    /// <summary>Its health has run out.</summary>
    public event Action? OnDestroyed;

    public int Level => _data.Level;

    public new bool IsDestroyed => _health <= 0;

    public void Hit() { }

    public void FailHit() { }

    public void DamageReceive(int value)
    {
        _health = Math.Max(0, _health - value);

        if (!IsDestroyed)
            return;

        OnDestroyed?.Invoke();
        OnDestroyed = null;
        Object.Destroy();
    }

    public void CritDamageReceive(int value) => DamageReceive(value);

    protected override void OnCreate() => _health = _data.Health;
}
