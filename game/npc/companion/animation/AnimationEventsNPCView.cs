namespace Game.NPCs;

/// <summary>Puts a companion on guard when he has stood up, or has raised his weapon for a wave.</summary>
public abstract class AnimationEventsNPCView<T>(T model, NPCInspector inspector) : NPCView<T>(model) where T : NPCModel
{
    protected NPCAnimatorEventsHolder animatorEventsHolder { get; } = inspector.AnimatorEventsHolder;

    protected override void OnSubscribeEvents()
    {
        animatorEventsHolder.OnStandUp += OnStandUp;
        animatorEventsHolder.OnIdleExit += OnIdleExit;
    }

    protected override void OnUnsubscribeEvents()
    {
        animatorEventsHolder.OnStandUp -= OnStandUp;
        animatorEventsHolder.OnIdleExit -= OnIdleExit;
    }

    private void OnStandUp() => Model.CallStateSwitchEvent(NPCState.Guard);

    private void OnIdleExit()
    {
        // A training that was paid for during the clip goes on.
        if (Model.CurrentState == NPCState.Idle)
            Model.CallStateSwitchEvent(NPCState.Guard);
    }
}
