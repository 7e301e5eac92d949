/*
 * Carries fade requests from the controller to the view, with an optional callback for the gradual
 * ones.
 */
namespace Game.UI;

public sealed class FadeModel : BaseModel
{
    public event Action<Action?>? OnFadeIn;

    public event Action<Action?>? OnFadeOut;

    public event Action? OnImmediatelyFadeOut;

    public event Action? OnImmediatelyFadeIn;

    /// <summary>
    /// Raised by the view after either kind of fade-out, so the controller can switch the canvas
    /// off.
    /// </summary>
    public event Action? OnFadeOutCompleted;

    public void CallFadeInEvent(Action? onComplete) => OnFadeIn?.Invoke(onComplete);

    public void CallFadeOutEvent(Action? onComplete) => OnFadeOut?.Invoke(onComplete);

    public void CallImmediatelyFadeOutEvent() => OnImmediatelyFadeOut?.Invoke();

    public void CallImmediatelyFadeInEvent() => OnImmediatelyFadeIn?.Invoke();

    public void CallFadeOutCompletedEvent() => OnFadeOutCompleted?.Invoke();
}
