using Game.Entity.Motorbike;

namespace Game.Entity;

/// <summary>Everything that can be hit.</summary>
public interface IDamagable
{
    Transform GetTransform();

    /// <summary>Where it stands on the ground.</summary>
    Vector3 GetPosition();

    /// <param name="isCharacter">A hand weapon dealt the damage, not a turret.</param>
    void ApplyDamage(int damage, bool isCharacter);
}

/// <summary>The player or a companion. Only so many enemies hunt one at a time.</summary>
public interface IDamagableCharacter : IDamagable
{
    bool IsHauntingEnemiesMax { get; }

    void AddHauntingEnemies(IEnemyDamageable enemy);

    void RemoveHauntingEnemies(IEnemyDamageable enemy);
}

/// <summary>Something that enemies surround, each in a place of its own.</summary>
public interface IObstacle : IDamagable
{
    bool IsFreePlaceExist();

    /// <summary>The free place nearest to a point, or nothing if all are taken. The place stays free.</summary>
    AttackPlace? GetPlace(Vector3 position);
}

/// <summary>What a wave walks to and attacks: the motorbike, or a helicopter.</summary>
public interface IMainEnemyTarget : IObstacle
{
    void Activate();

    void Deactivate();
}
