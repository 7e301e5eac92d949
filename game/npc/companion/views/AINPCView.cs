namespace Game.NPCs;

/// <summary>Walks a companion to a place. If there is no way to it, he goes as far as he can and is then put there.</summary>
public sealed class AINPCView(NPCModel model, NPCInspector inspector, CoroutineHandler coroutineHandler) : NPCView<NPCModel>(model)
{
    private readonly NavAgent _pathAI = inspector.PathAgent;
    private Vector3 _motionTarget;

    protected override void OnInitialized() => _pathAI.MayMove = false;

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
        _pathAI.Destination = _motionTarget = target;
        _pathAI.MayMove = _pathAI.MayTurn = true;
    }

    private void OnTargetReachedEvent()
    {
        _pathAI.MayMove = _pathAI.MayTurn = false;
        Model.CallMoveCompletedEvent();

        if (!_pathAI.HasReached)
            coroutineHandler.FrameDelayedCoroutine(() => _pathAI.Transform.Position = _motionTarget);
    }
}
