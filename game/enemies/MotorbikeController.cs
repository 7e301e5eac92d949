/*
 * Stands as the enemies' main target and offers them places to attack from. An enemy can ask
 * whether a place is free and then for the nearest one; whether a place is taken is read from the
 * place itself.
 */
using Game.Entity.Motorbike;

namespace Game.Entity;

/// <summary>What the player defends.</summary>
public sealed class MotorbikeController : Component, IMainEnemyTarget, IPathTarget
{
    [Authored, FillsItself] private readonly List<AttackPlace> _attackPlaces = [];

    public bool IsHealthShown { get; private set; }

    public void ActivateHealth() => IsHealthShown = true;

    public void Highlight() { }

    public void Explosion() { }

    public void Activate() => Object.SetActive(true);

    public void Deactivate() => Object.SetActive(false);

    public Transform GetTransform() => Transform;

    public Vector3 GetPosition() => Transform.Position;

    public void ApplyDamage(int damage, bool isCharacter) { }

    public bool IsFreePlaceExist() => _attackPlaces.Exists(static place => !place.IsBusy);

    /// <summary>
    /// Squared distances give the same order as real ones. Nothing is reserved here: until the
    /// place turns busy, another caller may get the same one.
    /// </summary>
    public AttackPlace? GetPlace(Vector3 position) =>
        _attackPlaces.Where(place => !place.IsBusy).MinBy(place => Vector3.DistanceSquared(place.GetPosition, position));
}
