namespace Game.NPCs;

public enum CutsceneType { All, HelicopterLeave, AdamAccident, ExpeditionStart }

/// <summary>Plays the cutscenes of a scene. No scene offers one yet; this is what their callers rely on.</summary>
public abstract class CutsceneManager : Component
{
    /// <summary>Nothing, and no callback, if the scene has no cutscene of the type.</summary>
    public abstract Cutscene? Initialize(CutsceneType cutsceneType, Action onComplete, bool isMusicMuted);
}

public abstract class Cutscene : Component
{
    public abstract Cutscene BeforeCompleteDelayedEvent(Action onEvent, float delayBeforeComplete);
}
