namespace Game.NPCs;

/// <summary>Sets the triggers of a person's animator.</summary>
public abstract class BaseAnimationNPCView<T>(T model, Animator animator) : NPCView<T>(model) where T : BaseNPCModel
{
    private string _lastKey = "";

    protected Animator animator { get; } = animator;

    protected void PlayAnimation(string key, bool cancelIfRepeat)
    {
        if (cancelIfRepeat && key == _lastKey)
            return;

        _lastKey = key;
        animator.Trigger(key);
    }
}
