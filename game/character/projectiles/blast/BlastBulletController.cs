namespace Game.Entity;

public abstract class BlastBulletController<T, K> : BaseBulletController<T, K>
    where T : BlastBulletModel, new()
    where K : Initiable<T>
{
    /// <summary>What all kinds have in common. They stay subscribed.</summary>
    [Authored, FillsItself] private readonly List<BlastView> _blastViews = [];

    private Tween _explosion;

    /// <summary>Seconds from the landing to the blast.</summary>
    public float ExplosionCooldown => model.Data is BallisticMinesBulletData mine ? mine.ExplosionCooldown : 0;

    protected override void OnInit()
    {
        base.OnInit();
        model.OnTrajectoryCompleted += OnTrajectoryCompleted;

        foreach (var view in _blastViews)
        {
            view.Init(model);
            view.OnSubscribeEvents();
        }
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();

        // The next shot with this pooled object must not be ended by the last one's explosion.
        _explosion.Kill();
    }

    private void OnTrajectoryCompleted()
    {
        DelayedLifeTimeOver();

        if (ExplosionCooldown > 0)
            _explosion = World.Tweens.Call(ExplosionCooldown, model.CallExplosionEvent).Real();
        else
            model.CallExplosionEvent();
    }
}

/// <summary>Base of the views of an exploding projectile.</summary>
public abstract class BlastView : Initiable<BlastBulletModel>;
