namespace Game.NPCs;

/// <summary>Walks a companion to a place. If there is no way to it, he goes as far as he can and is then put there.</summary>
public sealed class AINPCView(NPCModel model, NPCInspector inspector, CoroutineHandler coroutineHandler) : NPCView<NPCModel>(model)
{
    private readonly NavAgent _pathAI = inspector.PathAgent;
    private Vector3 _motionTarget;

    protected override void OnInitialized() => SetWalking(false);

    protected override void OnSubscribeEvents()
    {
        Model.OnMoveTo += OnMoveTo;
        _pathAI.Arrived += OnTargetReachedEvent;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnMoveTo -= OnMoveTo;
        _pathAI.Arrived -= OnTargetReachedEvent;
    }

    private void OnMoveTo(Vector3 target)
    {
        SetWalking(true);
        _pathAI.Destination = _motionTarget = target;
    }

    private void OnTargetReachedEvent()
    {
        var isThere = _pathAI.HasReached;
        SetWalking(false);
        Model.CallMoveCompletedEvent();

        if (!isThere)
            coroutineHandler.FrameDelayedCoroutine(() => _pathAI.Transform.Position = _motionTarget);
    }

    /// <summary>Agents keep their distance from each other, so enemies would circle a standing one and never strike.</summary>
    private void SetWalking(bool isWalking) => _pathAI.Enabled = _pathAI.MayMove = _pathAI.MayTurn = isWalking;
}
