namespace Game.Entity;

/// <summary>The kinds of enemies. Each has a pool of its own.</summary>
public enum EnemyType { DefaultZombie, QuickZombie, HugeZombie }

/// <summary>An enemy as the territory or guard group that spawns it sees it.</summary>
public interface IWaveSpawner
{
    bool IsActivateAndEnabled();

    Vector3 GetPosition();

    void Activate();

    void Deactivate();

    void SetAt(Vector3 position, Vector3 direction);

    void SetAt(Transform parent, Vector3 direction);

    /// <summary>Begins its way to the defended vehicle.</summary>
    void WaveAttackSpawn();

    /// <summary>Waits at its place until the wave begins.</summary>
    void WaveAwaitSpawn();

    void MoveTo(Vector3 position);

    /// <summary>Stands about in a zone outside any wave.</summary>
    void ZoneIdle(Vector3 point);

    void ZoneAppear(Vector3 point);

    void SetData(EnemyData data);

    void ImmediatelyRemove();
}
