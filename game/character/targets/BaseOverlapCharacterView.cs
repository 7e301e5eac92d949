namespace Game.Entity;

/// <summary>Notices what is near: enemies to shoot at, enemies to keep an eye on, and things to gather.</summary>
public abstract class BaseOverlapCharacterView : CharacterView
{
    private readonly List<Collider> _near = new(64);
    private readonly Predicate<Collider> _isLootInReach;

    protected BaseOverlapCharacterView() => _isLootInReach = IsLootInReach;

    protected static CharacterOverlapConfig Overlap => GameConfig.Instance.Character.Overlap;

    /// <summary>Metres within which he shoots at enemies.</summary>
    protected abstract float AttackRadius { get; }

    /// <summary>Metres within which he marks an enemy that he can't shoot at yet.</summary>
    protected abstract float NoticeRadius { get; }

    /// <summary>Something stands between a place and a thing that would be near enough to be broken from there.</summary>
    public static bool IsFencedOff(World world, Vector3 place, Collider thing)
    {
        var eye = place + Overlap.Offset;
        var way = thing.NearestPoint(eye) - eye;
        return world.Physics.Ray(eye, way.Direction(), way.Length(), Overlap.LootBarriers, out var hit, triggers: false) && hit.Collider != thing;
    }

    public override void OnSubscribeEvents()
    {
        Model.OnOverlapUpdate += FindEnemies;
        Model.OnOverlapLoot += FindLoot;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnOverlapUpdate -= FindEnemies;
        Model.OnOverlapLoot -= FindLoot;
    }

    private void FindEnemies()
    {
        if (FindNearest(AttackRadius, Overlap.Layer) is { } near)
        {
            if (near.Get<IEnemyDamageable>() is not { } enemy || Model.IsTargetSame(enemy))
                return;

            Model.CallTargetUnnoticedEvent();
            Model.CallTargetCatchedEvent(enemy);
            return;
        }

        if (Model.IsTargetCatched)
            Model.CallTargetLostEvent();

        if (FindNearest(NoticeRadius, Overlap.Layer)?.Get<IEnemyDamageable>() is { } noticed)
            Model.CallTargetNoticedEvent(noticed);
        else
            Model.CallTargetUnnoticedEvent();
    }

    private void FindLoot()
    {
        var toolLevel = Model.GetToolLevel();

        // Without a tool there is nothing to try: it comes with the end of the first frame.
        if (Model.IsTerritoryAttack || Model.IsWatching || toolLevel == 0)
            return;

        if (FindNearest(Overlap.LootRadius, Overlap.LootLayer, _isLootInReach)?.Get<LootableController>() is not { } lootable)
            return;

        if (toolLevel < lootable.Level)
            Model.CallLootFailedEvent(lootable);
        else
            Model.CallLootCatchedEvent(lootable);
    }

    private bool IsLootInReach(Collider thing) =>
        thing.Get<LootableController>() is { IsDestroyed: false } && !IsFencedOff(World, Transform.Position, thing);

    private Collider? FindNearest(float radius, LayerMask layers, Predicate<Collider>? isWanted = null)
    {
        World.Physics.OverlapSphere(Transform.Position + Overlap.Offset, radius, layers, _near);
        return _near.NearestTo(Transform.Position, isWanted);
    }
}
