using Game.Events;
using Game.UI;

namespace Game.NPCs;

/// <summary>Leaves the level for good: a fade, the cutscene of the helicopter, and the next scene.</summary>
public sealed class SohaSceneLoader : Component
{
    /// <summary>How long before the cutscene's end the screen turns black, to hide the change of scene.</summary>
    private const float CoverSeconds = 0.25f;

    [Authored] private readonly CutsceneType _cutsceneType;

    /// <summary>Opens after the cutscene.</summary>
    [Authored] private readonly SceneData _sceneData = null!;

    /// <summary>Where the game goes on at its next start.</summary>
    [Authored] private readonly SceneData _saveSceneData = null!;

    [Inject] private readonly SceneLoader _sceneLoader = null!;
    [Inject] private readonly GameProgressController _gameProgressController = null!;
    [Inject] private readonly LeaveVerificationCanvas _leaveVerificationCanvas = null!;
    [Inject] private readonly CutsceneManager? _cutsceneManager;
    [Inject] private readonly ISaveLoadSystem _saveLoadSystem = null!;

    private bool _isLeaving;

    public void CityLevelSceneLoad()
    {
        // The question stays on the screen during the fade, and can be answered twice.
        if (_isLeaving)
            return;

        _isLeaving = true;
        PlayerHold.BeginLeaving();
        EventHolder<UIEvents.OnFadeIn>.CallEvent(new(PlayCutscene));
    }

    private static void Cover() => EventHolder<UIEvents.OnImmediatelyFadeIn>.CallEvent(new());

    private void PlayCutscene()
    {
        _leaveVerificationCanvas.Deactivate();
        Cinema.ShowBars();
        EventHolder<UIEvents.OnImmediatelyFadeOut>.CallEvent(new());

        if (_cutsceneManager is null)
        {
            World.Log.Warning($"Cutscene - {_cutsceneType} search failed!");
        }
        else if (_cutsceneManager.Initialize(_cutsceneType, LoadNextScene, isMusicMuted: true) is { } cutscene)
        {
            cutscene.BeforeCompleteDelayedEvent(Cover, CoverSeconds);
            return;
        }

        // A cutscene that is missing never calls back.
        Cover();
        LoadNextScene();
    }

    private void LoadNextScene()
    {
        // Not sooner, and all at once: a game that ends before goes on here, and its task must still lead to the helicopter.
        _saveLoadSystem.InOneWrite(() =>
        {
            EventHolder<NPCEvents.Soha.OnLeave>.CallEvent(new());
            _gameProgressController.SetCurrentScene(_saveSceneData);
            _saveLoadSystem.CleanLocationData();
        });

        _sceneLoader.LoadScene(_sceneData);
    }
}
