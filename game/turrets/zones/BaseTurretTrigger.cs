namespace Game.Entity;

/// <summary>Reports the objects with a <typeparamref name="T"/> that enter and leave the collider beside it.</summary>
public abstract class BaseTurretTrigger<T> : Component, IHasDefaults where T : class
{
    [Authored, FillsItself] private readonly Collider _zoneTrigger = null!;

    public event Action<T>? OnEnter;
    public event Action<T>? OnExit;

    public void Activate() => _zoneTrigger.Enabled = true;

    /// <summary>What is inside leaves without an event.</summary>
    public void Deactivate() => _zoneTrigger.Enabled = false;

    void IHasDefaults.SetDefaults() => Get<Collider>()?.IsTrigger = true;

    protected virtual bool Reports(T visitor) => true;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.TryGet<T>(out var entering) && Reports(entering))
            OnEnter?.Invoke(entering);
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.TryGet<T>(out var leaving) && Reports(leaving))
            OnExit?.Invoke(leaving);
    }
}

public sealed class CharacterTurretTrigger : BaseTurretTrigger<CharacterController>;

public sealed class EnemyTurretTrigger : BaseTurretTrigger<IEnemyDamageable>;
