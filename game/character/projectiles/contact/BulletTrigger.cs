namespace Game.Entity;

/// <summary>Tells a shot what it has touched. It belongs beside the collider that touches.</summary>
public sealed class BulletTrigger : Component
{
    /// <summary>An enemy, and the way along the ground by which the shot pushes it.</summary>
    public event Action<IEnemyDamageable, Vector3>? OnTargetTriggered;

    public event Action? OnObstacleTriggered;

    protected override void OnTriggerEnter(Collider other)
    {
        // A companion who trains or recovers is hidden from the enemies on the walls' layer, but must not shield them.
        if (other.Object.TryGet<IDamagableCharacter>(out _))
            return;

        // A fast shot may have passed its target within this very step, and would be pulling it back.
        var behind = Transform.Position - Transform.Forward;

        if (other.Object.TryGet<IEnemyDamageable>(out var enemy))
            OnTargetTriggered?.Invoke(enemy, (other.Transform.Position - behind).Flat().Direction());
        else
            OnObstacleTriggered?.Invoke();
    }
}
