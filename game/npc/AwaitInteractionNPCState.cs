/*
 * Ties the rescue canvas to the model's events from Enter to Exit, so that bubble and button
 * follow the player's coming and going. A press hides the canvas and holds the player; the next
 * state is left to subclasses that override OnPress.
 */
using Game.UI;

namespace Game.NPCs;

/// <summary>Shows a call for help, which turns into the rescue button while the player is near.</summary>
public abstract class AwaitInteractionNPCState<T>(T model, RescueNPCCanvas rescueCanvas) : BaseNPCState<T>(model) where T : InteractionNPCModel
{
    public override void Enter()
    {
        rescueCanvas.Activate();
        rescueCanvas.ActivateHelpBubble();
        model.OnCharacterEnter += OnCharacterEnter;
        model.OnCharacterExit += rescueCanvas.ActivateHelpBubble;
        rescueCanvas.OnPress += OnPress;
        // Comes after the subscriptions, so that a player who already stands inside is reported
        // again and gets the button without stepping out first.
        model.CallInteractionsReloadEvent();
    }

    public override void Exit()
    {
        model.OnCharacterEnter -= OnCharacterEnter;
        model.OnCharacterExit -= rescueCanvas.ActivateHelpBubble;
        rescueCanvas.OnPress -= OnPress;
    }

    protected virtual void OnPress()
    {
        rescueCanvas.Deactivate();
        PlayerHold.Begin();
    }

    private void OnCharacterEnter() => rescueCanvas.ActivateRescueOption(model.NPCData.Icon);
}
