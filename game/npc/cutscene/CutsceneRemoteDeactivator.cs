using Game.Events;

namespace Game.NPCs;

/// <summary>Hides its object while a film plays, without the film's preset having to list it.</summary>
public sealed class CutsceneRemoteDeactivator : Component
{
    [Authored] private readonly CutsceneType _cutsceneType;

    private Listeners _listeners = null!;

    // It listens for life, because its object is switched off when the film ends.
    protected override void OnCreate()
    {
        _listeners = new Listeners()
            .On<CutsceneEvents.OnCutsceneStart>(IsMeant, _ => Object.SetActive(false))
            .On<CutsceneEvents.OnCutsceneComplete>(IsMeant, _ => Object.SetActive(true));

        _listeners.Add();
    }

    protected override void OnDestroy() => _listeners.Remove();

    private bool IsMeant(CutsceneEvents.BaseCutsceneEvent e) => _cutsceneType == CutsceneType.All || _cutsceneType == e.CutsceneType;
}
