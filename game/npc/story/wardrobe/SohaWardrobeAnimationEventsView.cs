/*
 * Passes the end of the clip from the events holder to the model, where the waiting state hears it
 * and starts the dialogue.
 */
namespace Game.NPCs;

public sealed class SohaWardrobeAnimationEventsView(SohaWardrobeNPCModel model, SohaWardrobeEventsHolder eventHolder)
    : NPCView<SohaWardrobeNPCModel>(model)
{
    protected override void OnSubscribeEvents() => eventHolder.OnWardrobeExit += Model.CallWardrobeExitCompleteEvent;

    protected override void OnUnsubscribeEvents() => eventHolder.OnWardrobeExit -= Model.CallWardrobeExitCompleteEvent;
}
