namespace Game.NPCs;

/// <summary>Runs from the place of his rescue to his guard point.</summary>
public sealed class MoveNPCState(NPCModel model, CoroutineHandler coroutineHandler) : CombatNPCState<NPCModel>(model)
{
    public override void Enter()
    {
        model.OnMoveCompleted += OnMoveCompleted;
        model.CallMoveModeEvent();
        model.CallMoveToEvent(model.Preset.GuardPoint.Position);
    }

    public override void Exit() => model.OnMoveCompleted -= OnMoveCompleted;

    private void OnMoveCompleted() => SettleAtGuardPoint(coroutineHandler);
}
