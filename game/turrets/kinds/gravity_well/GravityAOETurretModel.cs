/*
 * Holds the zone's enemies, which AttackGravityAOEView adds, removes and damages.
 */
namespace Game.Entity;

public sealed class GravityAOETurretModel : ZoneTurretModel<GravityAOEZoneData>
{
    public GravityAOEZoneData GravityAOE => Data;

    public HashSet<IDamagable> EnemiesInArea { get; } = [];
}
