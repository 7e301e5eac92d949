/*
 * Passes the end of the release clip on to the model, which lets the waiting state move on to the
 * dialogue.
 */
namespace Game.NPCs;

public sealed class DoctorAnimationEventsView(DoctorNPCModel model, DoctorEventsHolder eventsHolder) : NPCView<DoctorNPCModel>(model)
{
    protected override void OnSubscribeEvents() => eventsHolder.OnReleased += Model.CallDoctorReleased;

    protected override void OnUnsubscribeEvents() => eventsHolder.OnReleased -= Model.CallDoctorReleased;
}
