/*
 * Relays each call of the controller to the views that have subscribed to the matching event. It
 * stores none of the values, so a view that subscribes late hears nothing of earlier calls.
 */
namespace Game.UI;

public sealed class FixCanvasModel : BaseModel
{
    public event Action? OnActivate;
    public event Action? OnDeactivate;

    /// <summary>Carries the panel's headline.</summary>
    public event Action<LocalizationTextSetter>? OnAppear;

    /// <summary>Carries the callback for the end of the panel's fade.</summary>
    public event Action<Action>? OnDisappear;
    public event Action? OnFadeScreenIn;
    public event Action? OnFadeScreenOut;
    public event Action? OnResourceSearchTutorial;
    public event Action? OnTutorialDeactivate;

    public void CallActivateEvent() => OnActivate?.Invoke();

    public void CallDeactivateEvent() => OnDeactivate?.Invoke();

    public void CallAppearEvent(LocalizationTextSetter headline) => OnAppear?.Invoke(headline);

    /// <summary>
    /// Only passes the callback on. A listener has to run it; with no listener it is dropped, and
    /// in this canvas OnDeactivate would then not be raised.
    /// </summary>
    public void CallDisappearEvent(Action onComplete) => OnDisappear?.Invoke(onComplete);

    public void CallFadeScreenInEvent() => OnFadeScreenIn?.Invoke();

    public void CallFadeScreenOutEvent() => OnFadeScreenOut?.Invoke();

    public void CallResourceSearchTutorialEvent() => OnResourceSearchTutorial?.Invoke();

    public void CallTutorialDeactivateEvent() => OnTutorialDeactivate?.Invoke();
}
