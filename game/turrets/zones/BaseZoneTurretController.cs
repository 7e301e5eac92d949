namespace Game.Entity;

/// <summary>A turret that acts on everything inside an area, which its trigger views report.</summary>
public abstract class BaseZoneTurretController<T, K> : BaseTurretController<T, K>
    where T : BaseZoneTurretModel, new()
    where K : TurretView<T>
{
    [Authored, FillsItself] private readonly List<ZoneTurretView> _zoneTurretViews = [];

    public override void Check(ContentCheck check)
    {
        base.Check(check);
        check.That(_zoneTurretViews.OfType<EnemyTriggerTurretView>().Any(), nameof(_zoneTurretViews),
            $"needs an {nameof(EnemyTriggerTurretView)}, or the zone never notices an enemy.");
    }

    protected override void OnInit()
    {
        base.OnInit();
        Bind<ZoneTurretView, BaseZoneTurretModel>(_zoneTurretViews, model);
    }
}

/// <summary>A view that works on any zone kind. It stays subscribed for life.</summary>
public abstract class ZoneTurretView : Initiable<BaseZoneTurretModel>;
