namespace Game.NPCs;

/// <summary>One step of a <see cref="CutBehaviourController"/>. It reports its own end.</summary>
public abstract class BaseCutBehaviour : Component
{
    public event Action? OnComplete;

    public abstract void Apply();

    public virtual void Exit() { }

    /// <summary>Ends the step. A clip or a timeline's cue may call it, too.</summary>
    public void CallCompleteEvent() => OnComplete?.Invoke();
}
