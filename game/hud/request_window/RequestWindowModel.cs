namespace Game.UI;

public sealed class RequestWindowModel : BaseModel
{
    /// <summary>Carries the units paid and the units needed.</summary>
    public event Action<int, int>? OnCounterSet;
    public event Action<Sprite>? OnIconSet;
    public event Action? OnAvailable;
    public event Action? OnUnavailable;
    public event Action? OnCompleted;

    /// <summary>The button was pressed while the window was available.</summary>
    public event Action? OnClick;
    public event Action? OnUpdateTween;
    public event Action? OnCompleteTween;

    public ResourceData? ResourceData { get; private set; }

    public void Init(ResourceData data) => ResourceData = data;

    public void CallCounterSetEvent(int current, int target) => OnCounterSet?.Invoke(current, target);

    public void CallIconSetEvent(Sprite icon) => OnIconSet?.Invoke(icon);

    public void CallAvailableEvent() => OnAvailable?.Invoke();

    public void CallUnavailableEvent() => OnUnavailable?.Invoke();

    public void CallCompletedEvent() => OnCompleted?.Invoke();

    public void CallClickEvent() => OnClick?.Invoke();

    public void CallUpdateTweenEvent() => OnUpdateTween?.Invoke();

    public void CallCompleteTweenEvent() => OnCompleteTween?.Invoke();

    /// <summary>Drops every listener of <see cref="OnClick"/>. The window's own views come back at its next enable.</summary>
    public void ClearClickEvent() => OnClick = null;
}
