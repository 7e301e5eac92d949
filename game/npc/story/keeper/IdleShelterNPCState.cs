/*
 * Shows the phrase bubble and sets the talking clip when the model reports the player's arrival,
 * and undoes both when he leaves.
 */
namespace Game.NPCs;

/// <summary>Talks while the player is near.</summary>
public sealed class IdleShelterNPCState(ShelterNPCModel model, Canvas phraseCanvas, Animator animator) : BaseNPCState<ShelterNPCModel>(model)
{
    public override void Enter()
    {
        // The bubble starts hidden whatever the template shows, since only an arrival after this
        // point opens it.
        phraseCanvas.Object.SetActive(false);
        model.OnCharacterEnter += Speak;
        model.OnCharacterExit += FallSilent;
    }

    public override void Exit()
    {
        model.OnCharacterEnter -= Speak;
        model.OnCharacterExit -= FallSilent;
    }

    private void Speak()
    {
        phraseCanvas.Object.SetActive(true);
        animator.Trigger("Talk");
    }

    private void FallSilent()
    {
        phraseCanvas.Object.SetActive(false);
        animator.Trigger("Idle");
    }
}
