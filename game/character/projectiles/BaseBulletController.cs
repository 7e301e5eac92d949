namespace Game.Entity;

/// <summary>
/// A pooled projectile. The shooter takes it from a pool, places it, switches it on, sets its damage, fires it,
/// and gives it back when it tells that its life is over.
/// </summary>
public abstract class BaseBulletController<T, K> : BaseController<T, K>, IBulletSpawnable
    where T : BaseBulletModel, new()
    where K : Initiable<T>
{
    // PERF: one kept delegate, because dozens of projectiles end in every second.
    private readonly Action _endLife;
    private Tween _lifeTimeOver;

    protected BaseBulletController() => _endLife = OnLifeTimeOver;

    /// <summary>Raised once for each shot; its handlers are removed afterwards.</summary>
    public event Action<IBulletSpawnable>? OnLifeTimeOverEvent;

    public Transform GetTransform() => Transform;

    /// <summary>For turrets.</summary>
    public void SetDamage(int value) => model.SetDamage(value, isCharacter: false);

    /// <summary>For a shot from a hand weapon, as opposed to a turret's.</summary>
    public void SetCharacterDamage(int value) => model.SetDamage(value, isCharacter: true);

    protected override void OnInit() => model.OnLifeTimeOver += _endLife;

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        _lifeTimeOver.Kill();
    }

    /// <summary>The flight is over; smoke and sparks still need their time.</summary>
    protected void DelayedLifeTimeOver() => _lifeTimeOver = World.Tweens.Call(model.Data.LifeTimeOverDelay, _endLife);

    private void OnLifeTimeOver()
    {
        _lifeTimeOver.Kill();
        var listeners = OnLifeTimeOverEvent;
        OnLifeTimeOverEvent = null;
        listeners?.Invoke(this);
    }
}
