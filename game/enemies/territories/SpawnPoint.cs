namespace Game.Entity;

/// <summary>Where an enemy comes from, looking the way it will walk.</summary>
public sealed class SpawnPoint : Component
{
    public Vector3 GetSpawnPosition => Transform.Position;

    public Vector3 GetSpawnDirection => Transform.Forward;

    /// <summary>No enemy stands on it.</summary>
    public bool IsFree()
    {
        var settings = GameConfig.Instance.Territory;
        return !World.Physics.Touches(Transform.Position, settings.RadiusSpawnOverlap, settings.EnemyLayer);
    }
}
