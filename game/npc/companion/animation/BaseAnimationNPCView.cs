namespace Game.NPCs;

/// <summary>Sets the triggers of a person's animator.</summary>
public abstract class BaseAnimationNPCView<T>(T model, Animator animator) : NPCView<T>(model) where T : BaseNPCModel
{
    private string _lastKey = "";
    private string _waitingKey = "";

    protected Animator animator { get; } = animator;

    protected void PlayAnimation(string key, bool cancelIfRepeat)
    {
        if (cancelIfRepeat && key == _lastKey)
            return;

        _lastKey = key;
        SetTrigger(key);
    }

    /// <summary>Takes back the trigger before it, which could otherwise cut off a clip whose call a state waits for.</summary>
    protected void SetTrigger(string key)
    {
        animator.Cancel(_waitingKey);
        animator.Trigger(_waitingKey = key);
    }
}
