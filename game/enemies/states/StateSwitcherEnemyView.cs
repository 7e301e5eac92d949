namespace Game.Entity;

/// <summary>
/// Runs what the enemy is doing: one of 19 states, which hear and speak to the model alone. Each kind of enemy behaves
/// the same way and differs only in its data.
/// <code>
/// Idle, Appear, (MotionToFence, ClimbFence,) PathFollow, TargetFollow and TargetAttack, or Await while there is no room
/// WaveAwait   stands at the edge until the wave begins, and goes on like Appear
/// AppearZone, MotionToZone, IdleZone   a guard
/// CharacterFollow, CharacterAttack     a character came too near; afterwards it goes back to where it was
/// </code>
/// </summary>
public sealed class StateSwitcherEnemyView : GeneralEnemyView
{
    private readonly StateMachine _stateMachine = new();

    [Inject] private readonly PathController? _pathController;
    [Inject] private readonly CoroutineHandler _coroutineHandler = null!;

    private List<EnemyStateBundle> _bundles = [];

    public BaseState? CurrentState => _stateMachine.CurrentState;

    /// <summary>Changes the state at once, also from within another change. A dead enemy stays as it is.</summary>
    /// <returns>The new state, or nothing if the enemy is dead.</returns>
    public BaseEnemyState? SetState(EnemyState match)
    {
        if (Model.IsDead)
            return null;

        var state = Find(match);
        _stateMachine.SetState(state);
        return state;
    }

    public override void OnInitializing()
    {
        _bundles =
        [
            new(new NoneEnemyState(Model, this, _coroutineHandler), EnemyState.None),
            new(new IdleEnemyState(Model, this, _coroutineHandler), EnemyState.Idle),
            new(new DeathEnemyState(Model, this, _coroutineHandler), EnemyState.Death),
            new(new GameOverEnemyState(Model, this, _coroutineHandler), EnemyState.GameOver),
            new(new AppearEnemyState(Model, this, _coroutineHandler), EnemyState.Appear),
            new(new WaveAwaitEnemyView(Model, this, _coroutineHandler), EnemyState.WaveAwait),
            new(new FenceMotionEnemyState(Model, this, _coroutineHandler), EnemyState.MotionToFence),
            new(new FenceClimbEnemyState(Model, this, _coroutineHandler), EnemyState.ClimbFence),
            new(new TargetFollowEnemyState(Model, this, _coroutineHandler), EnemyState.TargetFollow),
            new(new TargetAttackEnemyState(Model, this, _coroutineHandler), EnemyState.TargetAttack),
            new(new PathFollowingEnemyState(Model, this, _coroutineHandler, _pathController), EnemyState.PathFollow),
            new(new CharacterFollowEnemyState(Model, this, _coroutineHandler), EnemyState.CharacterFollow),
            new(new CharacterAttackEnemyState(Model, this, _coroutineHandler), EnemyState.CharacterAttack),
            new(new AwaitEnemyState(Model, this, _coroutineHandler), EnemyState.Await),
            new(new AppearZoneEnemyState(Model, this, _coroutineHandler), EnemyState.AppearZone),
            new(new MotionToZoneEnemyState(Model, this, _coroutineHandler), EnemyState.MotionToZone),
            new(new IdleZoneEnemyState(Model, this, _coroutineHandler), EnemyState.IdleZone),
            new(new CharacterFollowZoneEnemyState(Model, this, _coroutineHandler), EnemyState.CharacterFollowZone),
            new(new CharacterAttackZoneEnemyState(Model, this, _coroutineHandler), EnemyState.CharacterAttackZone),
        ];

        SetState(EnemyState.None);
    }

    public override void OnSubscribeEvents()
    {
        Model.OnInit += () => SetState(EnemyState.Idle);
        Model.OnRestore += () => SetState(EnemyState.None);
        Model.OnZoneIdle += () => SetState(EnemyState.IdleZone);
        Model.OnZoneAppear += () => SetState(EnemyState.AppearZone);
        Model.OnHealthOver += () => SetState(EnemyState.Death);
    }

    /// <summary>An enemy that waits for a wave when its level is left would otherwise keep its listener for ever.</summary>
    public override void OnInitedDisable()
    {
        if (CurrentState is not null)
            SetState(EnemyState.None);
    }

    protected override void OnFrame()
    {
        CurrentState?.HandleInput();
        CurrentState?.LogicUpdate();
    }

    protected override void OnPhysicsStep() => CurrentState?.PhysicsUpdate();

    protected override void OnAfterFrame() => CurrentState?.LateLogicUpdate();

    private BaseEnemyState Find(EnemyState match)
    {
        foreach (var bundle in _bundles)
        {
            if (bundle.Type == match)
                return bundle.State;
        }

        throw new ArgumentOutOfRangeException(nameof(match), match, "Enemies don't know this state.");
    }
}
