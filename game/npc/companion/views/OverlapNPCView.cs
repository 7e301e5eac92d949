/*
 * Answers the model's search event with the enemy nearest to the companion's body, or with null if
 * none is in range.
 */
namespace Game.NPCs;

/// <summary>Finds the nearest enemy in a companion's range.</summary>
public sealed class OverlapNPCView(NPCModel model, NPCInspector inspector) : NPCView<NPCModel>(model)
{
    /// <summary>
    /// Reused by each search to spare a new list; 32 is its starting capacity and not a limit.
    /// </summary>
    private readonly List<Collider> _inRange = new(32);

    protected override void OnSubscribeEvents() => Model.OnOverlape += OnOverlape;

    protected override void OnUnsubscribeEvents() => Model.OnOverlape -= OnOverlape;

    private IEnemyDamageable? OnOverlape()
    {
        var center = inspector.MainBody.Position;
        var zone = inspector.OverlapZone;
        // The zone lends only its radius and world; the centre is the main body.
        zone.World.Physics.OverlapSphere(center, zone.Radius, GameConfig.Instance.Enemy.General.EnemyLayer, _inRange);
        return _inRange.NearestTo(center)?.Get<IEnemyDamageable>();
    }
}
