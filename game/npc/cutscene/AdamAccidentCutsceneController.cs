/*
 * Runs a chain once per save: cover, film, cover again, monologue, then the return to the game.
 * Each link starts the next through a callback, so a link that fails to call back leaves the
 * player held. The preference is checked at the start and written at the end.
 */
using Game.Events;
using Game.UI;

namespace Game.NPCs;

/// <summary>Opens its scene with the film of Adam's accident and the player's words about it, until both have been seen to the end.</summary>
public sealed class AdamAccidentCutsceneController : Component
{
    private const string _cutsceneSaveKey = "ADAM_CUT";

    /// <summary>Seconds that the level gets to start behind the cover. Its start switches the input on.</summary>
    private const float StartDelay = 0.4f;

    [Authored] private readonly CutsceneType _cutsceneType = CutsceneType.AdamAccident;
    [Authored] private readonly List<Replica> _rescueDialogue = [];

    [Inject] private readonly CutsceneManager _cutsceneManager = null!;
    [Inject] private readonly DialogueNPCCanvas _dialogueCanvas = null!;

    private bool IsCutsceneShowed => World.Preferences.GetInt(_cutsceneSaveKey, 0) > 0;

    protected override void OnStart()
    {
        if (!IsCutsceneShowed)
            Run(Play());
    }

    private static void ReturnToGame()
    {
        EventHolder<UIEvents.OnCutsceneUIDeactivate>.CallEvent(new());
        EventHolder<InputEvents.OnActivateInput>.CallEvent(new());
        EventHolder<TaskEvents.WayPoint.OnActivateLoop>.CallEvent(new());
        EventHolder<TaskEvents.Observe.OnTaskObserve>.CallEvent(new());
    }

    private IEnumerator<Wait> Play()
    {
        EventHolder<UIEvents.OnImmediatelyFadeIn>.CallEvent(new());
        yield return Wait.Seconds(StartDelay);

        PlayerHold.Begin();
        EventHolder<UIEvents.OnFadeOut>.CallEvent(new(null));
        Cinema.ShowBars();

        // Null means that the scene has no such film and that the manager won't call back, so the
        // chain is carried on by hand.
        if (_cutsceneManager.Initialize(_cutsceneType, OnCutsceneComplete, isMusicMuted: false) is null)
            OnCutsceneComplete();
    }

    private void OnCutsceneComplete()
    {
        EventHolder<UIEvents.OnImmediatelyFadeIn>.CallEvent(new());
        EventHolder<UIEvents.OnFadeOut>.CallEvent(new(BeginMonolog));
    }

    private void BeginMonolog()
    {
        // Subscribed before the monologue starts, so its end can't be missed. The handler removes
        // itself, or later dialogues on the same canvas would run it again.
        _dialogueCanvas.OnDialogueCompleted += OnDialogueCompleted;
        _dialogueCanvas.InitializeMonolog(_rescueDialogue);
    }

    private void OnDialogueCompleted()
    {
        _dialogueCanvas.OnDialogueCompleted -= OnDialogueCompleted;
        EventHolder<UIEvents.OnCinematicModeExit>.CallEvent(new(ReturnToGame));
        // Written only after the last words: whoever quits during the film or the monologue gets
        // both again at the next start.
        World.Preferences.SetInt(_cutsceneSaveKey, 1);
        World.Preferences.Flush();
    }
}
