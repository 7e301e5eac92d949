/*
 * Starts the shaking on entry and waits through two steps: the press stops the shaking and opens
 * the wardrobe, and the end of the animation clip, reported through the model, starts the
 * dialogue.
 */
using Game.UI;

namespace Game.NPCs;

/// <summary>Shakes the wardrobe until the button is pressed, and lasts until the pilot has come out.</summary>
public sealed class AwaitWardrobeNPCState(SohaWardrobeNPCModel model, RescueNPCCanvas rescueCanvas)
    : AwaitInteractionNPCState<SohaWardrobeNPCModel>(model, rescueCanvas)
{
    public override void Enter()
    {
        base.Enter();
        model.OnWardrobeExitComplete += OnWardrobeExitComplete;
        model.CallWardrobeTweenStartEvent();
    }

    public override void Exit()
    {
        base.Exit();
        model.OnWardrobeExitComplete -= OnWardrobeExitComplete;
    }

    protected override void OnPress()
    {
        base.OnPress();
        // The shaking ends before the doors and the pilot begin to move.
        model.CallWardrobeTweenCompleteEvent();
        model.CallWardrobeExitEvent();
    }

    private void OnWardrobeExitComplete()
    {
        model.CallIdleStayEvent();
        model.CallStateSwitchEvent(NPCState.Dialogue);
    }
}
