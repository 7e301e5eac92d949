/*
 * Tells the model when the reload clip has ended, beside the calls that the base class handles;
 * the reload is over only then.
 */
namespace Game.NPCs;

public sealed class ShooterAnimationEventsNPCView(ShooterNPCModel model, NPCInspector inspector) : AnimationEventsNPCView<ShooterNPCModel>(model, inspector)
{
    protected override void OnSubscribeEvents()
    {
        base.OnSubscribeEvents();
        animatorEventsHolder.OnReloadCompleted += Model.CallReloadCompletedEvent;
    }

    protected override void OnUnsubscribeEvents()
    {
        base.OnUnsubscribeEvents();
        animatorEventsHolder.OnReloadCompleted -= Model.CallReloadCompletedEvent;
    }
}
