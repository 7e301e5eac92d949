namespace Game.Entity;

/// <summary>
/// One thing that an enemy does. A change of states inside <see cref="Enter"/> is carried out at once, and the rest of
/// that method runs afterwards: ask for the next state last.
/// </summary>
public abstract class BaseEnemyState : BaseState
{
    protected readonly BaseEnemyModel model;
    protected readonly StateSwitcherEnemyView switcher;
    protected readonly CoroutineHandler coroutineHandler;

    private readonly Action _callDamagedOver;
    private Tween _damage;

    protected BaseEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    {
        this.model = model;
        this.switcher = switcher;
        this.coroutineHandler = coroutineHandler;
        _callDamagedOver = model.CallDamagedOverEvent;
    }

    public override void Enter() => model.OnDamaged += OnDamaged;

    public override void Exit() => model.OnDamaged -= OnDamaged;

    /// <summary>Acts later, even in another state, but not in another life.</summary>
    protected Routine Delay(float seconds, Action act) => coroutineHandler.DelayedCoroutine(seconds, act).TiedTo(switcher.Object);

    private void OnDamaged()
    {
        // PERF: a tween leaves no garbage, and turrets hit a crowd in every frame.
        _damage.Kill();
        _damage = switcher.World.Tweens.Call(GameConfig.Instance.Enemy.EnemyDamageReceive.DamageDelay, _callDamagedOver).TiedTo(switcher.Object);
    }
}
