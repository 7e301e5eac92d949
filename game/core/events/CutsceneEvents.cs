/*
 * Carries the start and the end of a cutscene over the bus.
 */
using Game.NPCs;

namespace Game.Events;

public static class CutsceneEvents
{
    /// <summary>
    /// Listeners registered for this base miss what is raised through EventHolder of a derived
    /// record.
    /// </summary>
    public abstract record BaseCutsceneEvent(CutsceneType CutsceneType);
    public sealed record OnCutsceneStart(CutsceneType CutsceneType) : BaseCutsceneEvent(CutsceneType);
    public sealed record OnCutsceneComplete(CutsceneType CutsceneType) : BaseCutsceneEvent(CutsceneType);
}
