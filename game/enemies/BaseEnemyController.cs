/*
 * Gives other components one handle on an enemy: most calls become events on the model, and
 * whoever subscribed there does the work. A life ends in one of two ways. When the model reports
 * death, the kill handlers are told, effects stop, experience is spawned and a routine waits
 * before the enemy goes back; ImmediatelyRemove returns it at once, without experience or a
 * wave-wide kill notice. Both ways pass through EndLife and restore the model before the return.
 * The controller listens to the model from enable to disable, while the general views stay
 * subscribed across lives.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>
/// An enemy as other components see it: they place, hit, push, slow down and burn it through this class. It lives many lives, and
/// rests in a pool between them.
/// </summary>
public abstract partial class BaseEnemyController<T, K> : BaseController<T, K>, IEnemyDamageable, IWaveSpawner
    where T : BaseEnemyModel, new()
    where K : BaseEnemyView<T>
{
    /// <summary>What it can do and how it looks. They hear of an event in this order.</summary>
    [Authored, FillsItself] private readonly List<GeneralEnemyView> _generalViews = [];

    // PERF: zones subscribe whenever an enemy crosses their edge, and a delegate with several handlers is made anew at every change.
    private readonly List<Action<IEnemyDamageable>?> _onEnemyKilled = new(4);

    private HapticController _haptic = null!;
    private ICharacterLevelSystem _characterLevelSystem = null!;
    /// <summary>
    /// The routine of the latest death, kept so that ImmediatelyRemove can stop it during its
    /// delay.
    /// </summary>
    private Routine? _death;

    /// <summary>
    /// Handlers are kept in a list, so one that is added twice is called twice and needs two
    /// removals. Removing one that isn't there does nothing.
    /// </summary>
    public event Action<IEnemyDamageable>? OnEnemyKilled
    {
        add => _onEnemyKilled.Add(value);
        remove => _onEnemyKilled.Remove(value);
    }

    [Inject]
    public void Construct(HapticController haptic, ICharacterLevelSystem characterLevelSystem) =>
        (_haptic, _characterLevelSystem) = (haptic, characterLevelSystem);

    public Transform GetTransform() => Transform;

    public Vector3 GetPosition() => Transform.Position;

    public void ApplyDamage(int damage, bool isCharacter)
    {
        // Only hits by the player give haptic feedback. Burn ticks raise the model's damage event
        // themselves and don't pass through here.
        if (isCharacter)
            _haptic.ShootHit();

        model.CallReceiveDamageEvent(damage, isCharacter);
    }

    public AimTargetPoint? GetTargetPoint() => model.CallAimTargetPointRequestEvent();

    public BoostHandler GetBoost() => model.BoostHandler;

    public void SetAsTarget() => model.CallSetAsTargetEvent();

    public void Noticed() => model.CallNoticedEvent();

    public void LostAsTarget() => model.CallLostAsTargetEvent();

    /// <summary>
    /// Reduces a direction to one of four sides, as seen from the enemy. With 0.6 ahead and -0.8
    /// aside, the sideways part is larger and negative, so the result is Left. Equal sizes count as
    /// sideways.
    /// </summary>
    public void Push(Vector3 direction)
    {
        var ahead = Vector3.Dot(Transform.Forward, direction.Direction());
        var aside = Vector3.Dot(Transform.Right, direction.Direction());

        model.CallPushEvent(
            Math.Abs(ahead) > Math.Abs(aside) ? ahead > 0 ? PushDirection.Forward : PushDirection.Backward
            : aside > 0 ? PushDirection.Right : PushDirection.Left);
    }

    public void PushToDirection(Vector3 direction) => model.CallPushVectorEvent(direction);

    public void SinglePushToDirection(Vector3 direction) => model.CallSinglePushVectorEvent(direction);

    public void AttackRelease() => model.CallAttackReleaseEvent();

    public bool IsActivateAndEnabled() => Object.IsSwitchedOn;

    public void SetAt(Vector3 position, Vector3 direction) => model.CallSetAtEvent(position, direction);

    public void SetAt(Transform parent, Vector3 direction)
    {
        // The new parent is set before the event is raised, so handlers that place the enemy
        // already work under it.
        Transform.SetParent(parent);
        model.CallSetAtEvent(parent.Position, direction);
    }

    public void WaveAttackSpawn() => model.CallWaveAttackSpawnEvent();

    public void WaveAwaitSpawn() => model.CallWaveAwaitSpawnEvent();

    public void MoveTo(Vector3 position) => model.CallMoveToEvent(position);

    public void ZoneIdle(Vector3 point) => model.CallZoneIdleEvent(point);

    public void ZoneAppear(Vector3 point) => model.CallZoneAppearEvent(point);

    public void SetData(EnemyData data) => model.SetData(data);

    /// <summary>
    /// Also works on an enemy that is already dying: stopping the routine keeps Disappear from
    /// returning it to the pool a second time.
    /// </summary>
    public void ImmediatelyRemove()
    {
        EndLife();
        Stop(_death);
        model.Restore();
        model.CleanAttackPlace();
        ReturnToPool();
    }

    protected override void OnInit()
    {
        // Every view gets the model before the first one subscribes, since subscribing needs it.
        foreach (var view in _generalViews)
            view.Init(model);

        // These views stay subscribed: while the enemy rests in its pool, the model raises nothing.
        foreach (var view in _generalViews)
            view.OnSubscribeEvents();

        // Raised after the subscriptions, or the general views would miss the preset. Without a
        // preset, nothing is raised.
        if (model.EnemyData.GetBakingPreset(World.Random) is { } preset)
            model.CallBakingPresetSetEvent(preset);
    }

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.Init(World.Random);
        EventHolder<WaveEvents.OnMotoDestroyed>.AddListener(OnBrainDestroyed);
        model.OnDead += OnDead;
        // Assigned rather than added, because the request returns a value and has one answerer:
        // this enemy.
        model.OnEnemyRequest = OnEnemyRequest;
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        EventHolder<WaveEvents.OnMotoDestroyed>.RemoveListener(OnBrainDestroyed);
        model.OnDead -= OnDead;
        model.OnEnemyRequest = null;
    }

    private IEnemyDamageable OnEnemyRequest() => this;

    private void OnBrainDestroyed(WaveEvents.OnMotoDestroyed e) => model.CallBrainDestroyedEvent();

    /// <summary>
    /// The handlers hear of the death before experience is spawned, and the enemy still stands
    /// where it died when its position is read.
    /// </summary>
    private void OnDead()
    {
        EndLife();
        _characterLevelSystem.SpawnExperience(model.EnemyData.Type, GetPosition());
        _death = Run(Disappear());
    }

    /// <summary>
    /// Shared by death and removal. Handlers run while burn and slow-down are still on. Afterwards
    /// both are ended, so that no timer reaches into the next life; the slow-down's stop events are
    /// raised even if there was none.
    /// </summary>
    private void EndLife()
    {
        // A copy, because the handlers unsubscribe.
        foreach (var handler in _onEnemyKilled.ToArray())
            handler?.Invoke(this);

        StopBurning();
        StopSlowDownEffect(EffectFX.All);
    }

    private IEnumerator<Wait> Disappear()
    {
        // The kill is announced before the delay, so listeners don't have to wait for the body to
        // vanish.
        EventHolder<WaveEvents.OnEnemyKilled>.CallEvent(new(this));
        yield return Wait.Seconds(GameConfig.Instance.Enemy.EnemyDeath.DeathDisappearDelay);
        model.Restore();
        ReturnToPool();
    }

    private void ReturnToPool() => EventHolder<PoolEvents.Enemy.OnEnemyReturn>.CallEvent(new(model.EnemyData.Type, this));
}

public sealed class ZombieController : BaseEnemyController<ZombieModel, ZombieView>;
