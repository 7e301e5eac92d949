/*
 * Passes calls between the pay zone's controller and its views, which do not know each other. The
 * controller sends prices, showing and hiding down to the views, while the views report entering,
 * leaving and the end of the disappearance back up.
 */
namespace Game.Entity;

/// <summary>The events of a pay zone. It holds no price: its owner passes one with each call.</summary>
public sealed class BuyZoneModel : BaseModel
{
    public delegate Transform Target();

    /// <summary>
    /// A null list is allowed and means that there is no price to show.
    /// </summary>
    public event Action<IReadOnlyList<ResourcePayProgression>?>? OnInit;

    /// <summary>The character has stopped inside; once for each visit.</summary>
    public event Action? OnEnter;
    public event Action? OnExit;
    public event Action<IReadOnlyList<ResourcePayProgression>>? OnProgressUpdate;
    public event Action? OnBounce;
    public event Action? OnDisappearStart;
    public event Action? OnDisappearCompleted;
    public event Action? OnShow;
    public event Action? OnHide;
    /// <summary>
    /// A question rather than a notice: the subscriber's return value is the answer. With several
    /// subscribers the last one's counts.
    /// </summary>
    public event Target? OnCollectionPoint;

    public void CallInitEvent(IReadOnlyList<ResourcePayProgression>? progressions) => OnInit?.Invoke(progressions);

    public void CallEnterEvent() => OnEnter?.Invoke();

    public void CallExitEvent() => OnExit?.Invoke();

    public void CallUpdateProgressEvent(IReadOnlyList<ResourcePayProgression> progressions)
    {
        // The numbers change before the bounce starts.
        OnProgressUpdate?.Invoke(progressions);
        OnBounce?.Invoke();
    }

    public void CallDisappearStartEvent() => OnDisappearStart?.Invoke();

    public void CallDisappearCompletedEvent() => OnDisappearCompleted?.Invoke();

    public void CallShowEvent() => OnShow?.Invoke();

    public void CallHideEvent() => OnHide?.Invoke();

    /// <summary>
    /// Null while no view is subscribed.
    /// </summary>
    public Transform? CallCollectionPointEvent() => OnCollectionPoint?.Invoke();
}
