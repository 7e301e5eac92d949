/*
 * Links the panel's controller with its views, which do not know each other. A call without a
 * subscriber does nothing and is not stored, so views must be subscribed before values are sent.
 */
namespace Game.UI;

public sealed class LootablePanelModel : BaseModel
{
    public event Action? OnInit;
    public event Action<Sprite>? OnIconSet;
    public event Action<string>? OnUpdateTimer;

    /// <summary>Carries the seconds in which the bar fills.</summary>
    public event Action<float>? OnBarProgressionTimer;
    public event Action? OnFadeIn;
    public event Action? OnFadeOut;
    /// <summary>
    /// Runs the other way: the fader view raises it, and the controller answers by deactivating the
    /// panel.
    /// </summary>
    public event Action? OnFaded;
    public event Action? OnPBBounce;

    public void CallInitEvent() => OnInit?.Invoke();

    public void CallIconSetEvent(Sprite icon) => OnIconSet?.Invoke(icon);

    public void CallUpdateTimerEvent(string time) => OnUpdateTimer?.Invoke(time);

    public void CallBarProgressionTimerEvent(float duration) => OnBarProgressionTimer?.Invoke(duration);

    public void CallFadeInEvent() => OnFadeIn?.Invoke();

    public void CallFadeOutEvent() => OnFadeOut?.Invoke();

    public void CallFadedEvent() => OnFaded?.Invoke();

    public void CallPBBounceEvent() => OnPBBounce?.Invoke();
}
