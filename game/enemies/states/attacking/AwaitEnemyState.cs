namespace Game.Entity;

/// <summary>
/// Waits near the vehicle while all places beside it are taken, and tries again every second. Meanwhile the enemy
/// shuffles to and fro, with its eyes on the vehicle.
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

    /// <summary>Waiting enemies may all run after a character: they don't count as hunters.</summary>
    protected override void OnCharacterCatched(IDamagableCharacter character)
    {
        // A companion has to know all his hunters, to send them away when he is knocked out.
        if (character is NPCs.INPC)
            base.OnCharacterCatched(character);
        else
            switcher.SetState(EnemyState.CharacterFollow);
    }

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
