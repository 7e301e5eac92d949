using Game.Events;

namespace Game.UI;

/// <summary>Covers the whole view and uncovers it again, for whoever needs to hide a jump. The game may stand still meanwhile.</summary>
public sealed class FadeController : BaseController<FadeModel, FadeView>
{
    /// <summary>Switched off while nothing is covered.</summary>
    [Authored] private readonly SceneObject? _fadeCanvas;

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnFadeOutCompleted += OnFadeOutCompleted;
        EventHolder<UIEvents.OnFadeIn>.AddListener(OnFadeIn);
        EventHolder<UIEvents.OnFadeOut>.AddListener(OnFadeOut);
        EventHolder<UIEvents.OnImmediatelyFadeOut>.AddListener(OnImmediatelyFadeOut);
        EventHolder<UIEvents.OnImmediatelyFadeIn>.AddListener(OnImmediatelyFadeIn);
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnFadeOutCompleted -= OnFadeOutCompleted;
        EventHolder<UIEvents.OnFadeIn>.RemoveListener(OnFadeIn);
        EventHolder<UIEvents.OnFadeOut>.RemoveListener(OnFadeOut);
        EventHolder<UIEvents.OnImmediatelyFadeOut>.RemoveListener(OnImmediatelyFadeOut);
        EventHolder<UIEvents.OnImmediatelyFadeIn>.RemoveListener(OnImmediatelyFadeIn);
    }

    private void OnFadeIn(UIEvents.OnFadeIn e)
    {
        _fadeCanvas?.SetActive(true);
        model.CallFadeInEvent(e.OnComplete);
    }

    private void OnFadeOut(UIEvents.OnFadeOut e)
    {
        _fadeCanvas?.SetActive(true);
        model.CallFadeOutEvent(e.OnComplete);
    }

    private void OnImmediatelyFadeOut(UIEvents.OnImmediatelyFadeOut e)
    {
        _fadeCanvas?.SetActive(true);
        model.CallImmediatelyFadeOutEvent();
    }

    private void OnImmediatelyFadeIn(UIEvents.OnImmediatelyFadeIn e)
    {
        _fadeCanvas?.SetActive(true);
        model.CallImmediatelyFadeInEvent();
    }

    private void OnFadeOutCompleted() => _fadeCanvas?.SetActive(false);
}

public sealed class FadeModel : BaseModel
{
    public event Action<Action?>? OnFadeIn;

    public event Action<Action?>? OnFadeOut;

    public event Action? OnImmediatelyFadeOut;

    public event Action? OnImmediatelyFadeIn;

    public event Action? OnFadeOutCompleted;

    public void CallFadeInEvent(Action? onComplete) => OnFadeIn?.Invoke(onComplete);

    public void CallFadeOutEvent(Action? onComplete) => OnFadeOut?.Invoke(onComplete);

    public void CallImmediatelyFadeOutEvent() => OnImmediatelyFadeOut?.Invoke();

    public void CallImmediatelyFadeInEvent() => OnImmediatelyFadeIn?.Invoke();

    public void CallFadeOutCompletedEvent() => OnFadeOutCompleted?.Invoke();
}
