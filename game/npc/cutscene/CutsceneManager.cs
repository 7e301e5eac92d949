using Game.Events;

namespace Game.NPCs;

/// <summary><see cref="All"/> stands for every film in a <see cref="CutsceneRemoteDeactivator"/>.</summary>
public enum CutsceneType { All, HelicopterLeave, AdamAccident, ExpeditionStart, HelicopterLanding }

/// <summary>A film of a scene, and the objects of that scene that are hidden while it plays.</summary>
[Authored]
public sealed class CutscenePreset
{
    public CutsceneType CutsceneType { get; init; }

    /// <summary>A template.</summary>
    public required Cutscene Cutscene { get; init; }

    public List<SceneObject> DeactivateDuringCutscene { get; init; } = [];
}

/// <summary>Plays the films of a scene by their type, and announces their start and end on the bus.</summary>
public sealed class CutsceneManager : Component, IInstaller
{
    [Authored] private readonly List<CutscenePreset> _presets = [];

    [Inject] private readonly SoundHandler _soundHandler = null!;

    private readonly FabricaMethod _fabricaMethod = new();
    private Action? _onCutsceneComplete;

    public void InstallBindings(Container container) => container.Bind<CutsceneManager>().To(this);

    /// <summary>Starts a film at its template's own place.</summary>
    /// <param name="onComplete">Replaces the callback of a film that is still playing.</param>
    /// <returns>Null if the scene has no film of the type. The callback is then never called.</returns>
    public Cutscene? Initialize(CutsceneType cutsceneType, Action onComplete, bool isMusicMuted)
    {
        if (_presets.Find(candidate => candidate.CutsceneType == cutsceneType) is not { } preset)
        {
            World.Log.Warning($"Cutscene - {cutsceneType} search failed!");
            return null;
        }

        var cutscene = _fabricaMethod.GetObject(preset.Cutscene);
        SetActive(preset.DeactivateDuringCutscene, false);
        _onCutsceneComplete = onComplete;
        cutscene.InitializeAndPlay(preset, OnIntroComplete);

        if (isMusicMuted)
            _soundHandler.MuteMusic();

        EventHolder<CutsceneEvents.OnCutsceneStart>.CallEvent(new(preset.CutsceneType));
        return cutscene;
    }

    private static void SetActive(List<SceneObject> objects, bool isActive)
    {
        foreach (var target in objects.Where(target => target.IsAlive()))
            target.SetActive(isActive);
    }

    private void OnIntroComplete(CutscenePreset preset)
    {
        _soundHandler.UnmuteMusic();
        SetActive(preset.DeactivateDuringCutscene, true);
        EventHolder<CutsceneEvents.OnCutsceneComplete>.CallEvent(new(preset.CutsceneType));

        // The callback may start the next film, with a callback of its own.
        var onComplete = _onCutsceneComplete;
        _onCutsceneComplete = null;
        onComplete?.Invoke();
    }
}
