namespace Game.NPCs;

/// <summary>Reports visitors whose collider stands beside a <typeparamref name="T"/>.</summary>
public abstract class BaseInteractionNPCTrigger<T> : Component where T : class
{
    public event Action? OnEnter;

    public event Action? OnExit;

    /// <summary>Visitors who are inside already are reported again with the next physics step.</summary>
    public void Reload()
    {
        Object.SetActive(false);
        Object.SetActive(true);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Get<T>() is not null)
            OnEnter?.Invoke();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Get<T>() is not null)
            OnExit?.Invoke();
    }
}

public sealed class CharacterNPCTrigger : BaseInteractionNPCTrigger<CharacterController>;

public sealed class EnemyNPCTrigger : BaseInteractionNPCTrigger<IEnemyDamageable>;
