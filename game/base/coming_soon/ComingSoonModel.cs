/*
 * Passes on entry to and exit from the trigger as events, without keeping either.
 */
namespace Game.Entity;

public sealed class ComingSoonModel : BaseModel
{
    public event Action? OnTriggerEnter;
    public event Action? OnTriggerExit;

    public void CallTriggerEnterEvent() => OnTriggerEnter?.Invoke();

    public void CallTriggerExitEvent() => OnTriggerExit?.Invoke();
}
