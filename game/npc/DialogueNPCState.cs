using Game.Events;
using Game.UI;

namespace Game.NPCs;

/// <summary>A conversation as a short film: the HUD goes, the bars come in, and the player can't steer until the last line.</summary>
/// <param name="npcTr">The person's bubbles hang over it. It and the player turn to each other.</param>
public abstract class DialogueNPCState<T>(T model, DialogueNPCCanvas dialogueCanvas, Transform npcTr, CharacterController character)
    : BaseNPCState<T>(model) where T : InteractionNPCModel
{
    private const float FieldOfView = 50;
    private const float TurnSeconds = 0.25f;

    public override void Enter()
    {
        dialogueCanvas.OnDialogueCompleted += OnDialogueCompleted;
        InitializeDialogue();
    }

    public override void Exit() => dialogueCanvas.OnDialogueCompleted -= OnDialogueCompleted;

    /// <summary>The last line has been shown.</summary>
    protected virtual void OnDialogueCompleted() => ReturnToGame(OnDialogueOver);

    /// <summary>The game is back.</summary>
    protected abstract void OnDialogueOver();

    protected void ReturnToGame(Action onReturned)
    {
        character.IsWatching = false;
        EventHolder<CameraEvents.OnFOVOut>.CallEvent(new());
        EventHolder<CameraEvents.OnCameraUnlock>.CallEvent(new());
        Cinema.Leave(onReturned);
    }

    private void InitializeDialogue()
    {
        EventHolder<CameraEvents.OnFOVIn>.CallEvent(new(FieldOfView, IsTemporary: false, Duration: 0));
        EventHolder<CameraEvents.OnCameraLock>.CallEvent(new());
        PlayerHold.Begin();
        Cinema.Enter(() => dialogueCanvas.InitializeDialogue(model.NPCData.Dialogue, npcTr));
        model.CallDialogueModeEvent();
        character.IsWatching = true;
        character.DialogueRotation(npcTr.Position);
        npcTr.TweenLookAt(character.GetPosition() with { Y = npcTr.Position.Y }, TurnSeconds).Ease(Ease.InSine);
    }
}
