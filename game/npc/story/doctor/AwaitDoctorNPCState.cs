using Game.UI;

namespace Game.NPCs;

/// <summary>Sits in the cage until the button is pressed and the clip of his release has ended.</summary>
public sealed class AwaitDoctorNPCState(DoctorNPCModel model, RescueNPCCanvas rescueCanvas) : AwaitInteractionNPCState<DoctorNPCModel>(model, rescueCanvas)
{
    public override void Enter()
    {
        base.Enter();
        model.OnDoctoreReleased += OnDoctoreReleased;
        model.CallDoctorCapturedEvent();
    }

    public override void Exit()
    {
        base.Exit();
        model.OnDoctoreReleased -= OnDoctoreReleased;
    }

    protected override void OnPress()
    {
        base.OnPress();
        model.CallDoctorReleaseEvent();
    }

    private void OnDoctoreReleased()
    {
        model.CallIdleStayEvent();
        model.CallStateSwitchEvent(NPCState.Dialogue);
    }
}
