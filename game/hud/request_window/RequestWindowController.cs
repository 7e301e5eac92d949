namespace Game.UI;

/// <summary>
/// The tile for one resource of a price. Its owner sets the resource, the counter and the state, and hears of a paying
/// press through the model's <see cref="RequestWindowModel.OnClick"/>.
/// </summary>
public sealed class RequestWindowController : BaseController<RequestWindowModel, RequestWindowView>
{
    public RequestWindowModel Model => model;

    /// <summary>Null until <see cref="Init"/> was called.</summary>
    public ResourceData? Data => model.ResourceData;

    public void Init(ResourceData data) => model.Init(data);

    public void SetCounter(int current, int target) => model.CallCounterSetEvent(current, target);

    public void SetIcon(Sprite icon) => model.CallIconSetEvent(icon);

    /// <summary>A press pays.</summary>
    public void SetAsAvailable() => model.CallAvailableEvent();

    /// <summary>A press shows where the resource can be found.</summary>
    public void SetAsUnavailable() => model.CallUnavailableEvent();

    public void SetAsCompleted() => model.CallCompletedEvent();

    public void UpdateTween() => model.CallUpdateTweenEvent();

    public void CompleteTween() => model.CallCompleteTweenEvent();
}

public abstract class RequestWindowView : Initiable<RequestWindowModel>;

public sealed class FixButton : BaseButton;

public sealed class RepairSearchButton : BaseButton;

/// <summary>The check mark of a resource that is paid in full.</summary>
public sealed class FixToggle : Switchable;
