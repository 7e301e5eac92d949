namespace Game.Entity;

/// <summary>A guard, and the place it guards.</summary>
[Authored]
public sealed class SpawnZoneRequest
{
    public EnemyData EnemyData { get; init; } = null!;

    public Transform TargetPoint { get; init; } = null!;
}
