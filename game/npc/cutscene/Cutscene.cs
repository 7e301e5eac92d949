namespace Game.NPCs;

/// <summary>The root of a film's template. It plays its timeline once, reports the end, and destroys itself.</summary>
public class Cutscene : Component
{
    [Authored, FillsItself] private readonly Timeline _playable = null!;

    private float Duration => (float)_playable.Duration;

    public void InitializeAndPlay(CutscenePreset preset, Action<CutscenePreset> onComplete)
    {
        _playable.Play();
        Run(After(Duration, () => Complete(preset, onComplete)));
        OnCutsceneStart();
    }

    /// <summary>Calls back so many seconds before the end. Call it in the frame in which the film starts.</summary>
    public Cutscene BeforeCompleteDelayedEvent(Action onEvent, float delayBeforeComplete)
    {
        Run(After(Duration - delayBeforeComplete, onEvent));
        return this;
    }

    public Cutscene SetPosition(Vector3 worldPosition)
    {
        Transform.Position = worldPosition;
        return this;
    }

    protected virtual void OnCutsceneStart() { }

    protected virtual void OnCutsceneComplete() { }

    /// <summary>The view jumps back to the scene's camera, instead of gliding there from the last shot.</summary>
    protected override void OnDestroy() => World.Cameras.Cut();

    private static IEnumerator<Wait> After(float seconds, Action action)
    {
        yield return Wait.Seconds(Math.Max(seconds, 0));
        action();
    }

    private void Complete(CutscenePreset preset, Action<CutscenePreset> onComplete)
    {
        onComplete(preset);
        OnCutsceneComplete();
        Object.Destroy();
    }
}
