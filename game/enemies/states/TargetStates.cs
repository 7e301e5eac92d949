namespace Game.Entity;

/// <summary>Is after the vehicle, but rather chases a character who comes near.</summary>
public abstract class BaseTargetEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.OnCharacterCatched += OnCharacterCatched;
    }

    public override void LogicUpdate() => model.CallCharacterWaveOverlapEvent();

    public override void Exit()
    {
        base.Exit();
        model.OnCharacterCatched -= OnCharacterCatched;
    }

    protected virtual void OnCharacterCatched(IDamagableCharacter character)
    {
        if (model.CallEnemyRequestEvent() is { } self)
            character.AddHauntingEnemies(self);

        switcher.SetState(EnemyState.CharacterFollow);
    }
}

/// <summary>Walks to a place beside the vehicle.</summary>
public sealed class TargetFollowEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseTargetEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();

        // Without a free one it returns to its own, from which it may have been pushed away.
        if (((model.Target as IObstacle)?.GetPlace(model.CallEnemyPositionRequestEvent()) ?? model.AttackPlace) is { } place)
            model.SetAttackPlace(place);

        model.CallStartMotionEvent();
    }

    public override void LateLogicUpdate()
    {
        if (model.IsMotoReachedEvent())
        {
            switcher.SetState(EnemyState.TargetAttack);
        }
        else if (model.IsWayOverEvent())
        {
            // Others stand in the way. Let somebody else try.
            model.CleanAttackPlace();
            switcher.SetState(EnemyState.Await);
        }
    }
}

public sealed class TargetAttackEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseTargetEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.CallStopMoveEvent();
        model.CallTargetRotateEvent();
        model.CallTargetAttackEvent();
    }

    public override void LateLogicUpdate()
    {
        if (!model.IsMotoReachedEvent())
            switcher.SetState(EnemyState.TargetFollow);
    }

    public override void Exit()
    {
        base.Exit();
        model.CallTargetAttackOverEvent();
    }
}

/// <summary>
/// All places are taken, so it waits near them and tries again every second. Meanwhile it can't keep still: it shuffles to
/// and fro, with its eyes on the vehicle.
/// </summary>
public sealed class AwaitEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseTargetEnemyState(model, switcher, coroutineHandler)
{
    private const float ShortestRest = 2;
    private const float LongestRest = 7;

    private bool _isAwaitPosReached;
    private double _restsUntil;

    public override void Enter()
    {
        base.Enter();
        model.OnAwaitTargetSeeked += OnAwaitTargetSeeked;
        FindPlaceToWait();
        model.CallAwaitSeekingStartEvent();
    }

    public override void LateLogicUpdate()
    {
        if (!_isAwaitPosReached && (model.IsAITargetReachedEvent() || model.IsWayOverEvent()))
            Rest();
        else if (_isAwaitPosReached && switcher.World.Time.Now > _restsUntil)
            FindPlaceToWait();
    }

    public override void Exit()
    {
        base.Exit();
        model.OnAwaitTargetSeeked -= OnAwaitTargetSeeked;
        model.CallAwaitSeekingCompleteEvent();
    }

    /// <summary>Those who wait may all run after a character: they don't count as hunters.</summary>
    protected override void OnCharacterCatched(IDamagableCharacter character) => switcher.SetState(EnemyState.CharacterFollow);

    private void FindPlaceToWait()
    {
        _isAwaitPosReached = false;
        model.CallStartMotionEvent();
        model.CallAwaitPositionSetEvent();
    }

    private void Rest()
    {
        _isAwaitPosReached = true;
        _restsUntil = switcher.World.Time.Now + switcher.World.Random.Range(ShortestRest, LongestRest);
        model.CallStopMoveEvent();
        model.CallTargetRotateEvent();
    }

    private void OnAwaitTargetSeeked() => switcher.SetState(EnemyState.PathFollow);
}
