/*
 * Turns the model's movement requests into settings of the path agent, and answers the model's
 * questions about arrival. A fixed place is set once, while a moving target is followed by a
 * routine that renews the destination each frame. Speed follows the model's events, where a
 * slowdown outranks the stagger of a hit. Arrival is judged by flat distance, and being stuck by
 * lack of progress from a remembered foothold.
 */
namespace Game.Entity;

/// <summary>Steers the enemy, and knows when it has arrived.</summary>
public sealed class AIEnemyView : GeneralEnemyView
{
    /// <summary>Metres by which a place counts as reached from farther off, when others stand in the way.</summary>
    private const float CrowdDistance = 0.4f;

    /// <summary>Metres that an enemy must cover in a few seconds, or it counts as stuck.</summary>
    private const float Progress = 0.5f;
    private const float Patience = 3;

    [Authored, FillsItself] private readonly NavAgent _pathAI = null!;

    private Routine? _updateMove;
    /// <summary>
    /// Set when the agent reports the end of its path, and cleared by the next order to a fixed
    /// place.
    /// </summary>
    private bool _isWayOver;
    private Vector3 _foothold;
    private double _givesUpAt;

    private float BaseSpeed => Model.IsRunning ? Model.EnemyData.RunningSpeed : Model.EnemyData.WalkingSpeed;

    public override void OnInitializing()
    {
        _pathAI.MayMove = false;
        _pathAI.Arrived += () => _isWayOver = true;
    }

    public override void OnSubscribeEvents()
    {
        Model.OnInit += OnInit;
        Model.OnMoveTo += OnMoveTo;
        Model.OnAttackPlaceChoice += OnMoveTo;
        Model.OnAwaitPositionSet += OnAwaitPositionSet;
        Model.OnDynamicMoveStart += OnStartDynamicMove;
        Model.OnStopMotion += OnStopMove;
        Model.OnTargetAttack += StandFirm;
        Model.OnCharacterAttackStart += OnCharacterAttackStart;
        Model.OnCharacterAttackStop += OnCharacterAttackStop;
        Model.OnDamaged += OnDamaged;
        Model.OnDamagedOver += OnDamagedOver;
        Model.OnSlowDownStart += OnFreezeStart;
        Model.OnSlowDownStop += OnFreezeStop;
        Model.OnDead += OnDead;
        // These are assigned, not added, because a question has one answerer.
        Model.IsMotoReached = IsMotoReached;
        Model.IsCharacterReached = IsCharacterReached;
        Model.IsAITargetReached = IsAITargetReached;
        Model.IsWayOver = IsWayOver;
    }

    private void OnInit() => _pathAI.MaxSpeed = BaseSpeed;

    private void OnMoveTo(Vector3 position)
    {
        // A running pursuit would overwrite the new destination at the end of the frame.
        Stop(_updateMove);
        SetSwitches(true);
        StandFirm();
        _pathAI.Destination = position;
        _isWayOver = false;
        TakeFoothold();
    }

    private void OnAwaitPositionSet()
    {
        if (Model.Target is not { } target)
            return;

        var settings = GameConfig.Instance.Enemy.Motion;
        // The place lies on the enemy's own side of the target, and the random shift in X spreads
        // the waiting crowd.
        var place = target.GetPosition() + ((Transform.Position - target.GetPosition()).Direction() * settings.AwaitZOffset);
        place.X += World.Random.Range(-settings.AwaitXRangeOffset, settings.AwaitXRangeOffset);
        OnMoveTo(place);
        // Must follow OnMoveTo, which makes the enemy stand firm.
        _pathAI.GivesWay = true;
    }

    private void OnStartDynamicMove()
    {
        SetSwitches(true);
        StandFirm();
        Stop(_updateMove);
        _updateMove = Run(UpdateMove());
    }

    private IEnumerator<Wait> UpdateMove()
    {
        while (true)
        {
            yield return Wait.EndOfFrame;

            // The pursuit ends by itself when the target is gone; the agent keeps the last
            // destination.
            if (!Model.Target.IsAlive())
                yield break;

            _pathAI.Destination = Model.Target.GetPosition();
        }
    }

    private void OnStopMove()
    {
        Stop(_updateMove);
        // Only walking stops here; MayTurn keeps its value.
        _pathAI.MayMove = false;

        // Enemies that wait or stand about would otherwise block the way for all others.
        _pathAI.GivesWay = true;
    }

    private void StandFirm() => _pathAI.GivesWay = false;

    /// <summary>
    /// The pursuit routine runs on during the blow, so the destination is up to date when walking
    /// resumes.
    /// </summary>
    private void OnCharacterAttackStart() => SetSwitches(false);

    private void OnCharacterAttackStop() => SetSwitches(true);

    private void OnDamaged()
    {
        // During a slowdown the hit must not replace the slowed speed, nor the end of the stagger
        // restore the full one.
        if (!Model.IsSlowDown)
            _pathAI.MaxSpeed = BaseSpeed * GameConfig.Instance.Enemy.EnemyDamageReceive.DamageSpeedCoef;
    }

    private void OnDamagedOver()
    {
        if (!Model.IsSlowDown)
            _pathAI.MaxSpeed = BaseSpeed;
    }

    private void OnFreezeStart(float speedCoef) => _pathAI.MaxSpeed = BaseSpeed * speedCoef;

    private void OnFreezeStop() => _pathAI.MaxSpeed = BaseSpeed;

    private void OnDead()
    {
        Stop(_updateMove);
        SetSwitches(false);
    }

    private void SetSwitches(bool mayMoveAndTurn) => _pathAI.MayMove = _pathAI.MayTurn = mayMoveAndTurn;

    /// <summary>
    /// IsReached has to run first, as it writes the distance that the second test reads. With an
    /// EndDistance of 1, a place 1.3 away counts only once the path is over.
    /// </summary>
    private bool IsMotoReached() => Model.AttackPlace.IsAlive()
        && (IsReached(Model.AttackPlace.GetPosition) || (_isWayOver && Model.Distance <= Model.EnemyData.EndDistance + CrowdDistance));

    private bool IsCharacterReached() => Model.Target.IsAlive() && IsReached(Model.Target.GetPosition());

    private bool IsAITargetReached() => IsReached(_pathAI.Destination);

    /// <summary>
    /// Progress is measured straight from the foothold, not along the path: shuffling within 0.5
    /// for over 3 seconds counts as stuck, while a check that finds 0.6 takes a new foothold and
    /// restarts the clock.
    /// </summary>
    private bool IsWayOver()
    {
        // A frozen or dragged enemy isn't stuck: its patience runs only while it may walk at its own speed.
        if (Model.IsSlowDown || Vector3.Distance(_foothold, _pathAI.Position) > Progress)
            TakeFoothold();

        return _isWayOver || World.Time.Now > _givesUpAt;
    }

    private void TakeFoothold() => (_foothold, _givesUpAt) = (_pathAI.Position, World.Time.Now + Patience);

    private bool IsReached(Vector3 place)
    {
        // Height is ignored, and the result is kept in the model even when the answer is no.
        Model.Distance = Vector3.Distance(place.Flat(), _pathAI.Position.Flat());
        return Model.Distance <= Model.EnemyData.EndDistance;
    }
}
