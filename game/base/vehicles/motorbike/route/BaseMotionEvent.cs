/*
 * Contract of a route condition: subscribe to OnComplete before Start, which may raise it at once.
 */
namespace Game.Entity;

public abstract class BaseMotionEvent
{
    public event Action? OnComplete;

    public abstract void Start();

    public abstract void Complete();

    public void CallCompleteEvent() => OnComplete?.Invoke();
}
