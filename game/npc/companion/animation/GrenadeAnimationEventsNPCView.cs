/*
 * Passes the attack call of the animator on to the model as the moment of release, beside the
 * calls that the base class handles.
 */
namespace Game.NPCs;

public sealed class GrenadeAnimationEventsNPCView(GrenadeNPCModel model, NPCInspector inspector) : AnimationEventsNPCView<GrenadeNPCModel>(model, inspector)
{
    protected override void OnSubscribeEvents()
    {
        base.OnSubscribeEvents();
        animatorEventsHolder.OnAttack += Model.CallGrenadeThrowEvent;
    }

    protected override void OnUnsubscribeEvents()
    {
        base.OnUnsubscribeEvents();
        animatorEventsHolder.OnAttack -= Model.CallGrenadeThrowEvent;
    }
}
