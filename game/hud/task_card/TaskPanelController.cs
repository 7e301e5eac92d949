/*
 * Gives the task card one entry point: each public call, and each task event heard while the card
 * is enabled, becomes an event of TaskPanelModel that the TaskPanelView classes act on. No task
 * data is kept here, so a call made before the views have subscribed has no effect.
 */
using Game.Events;

namespace Game.UI;

/// <summary>The card of the current task: its picture, name and progress, and what it still needs.</summary>
public sealed class TaskPanelController : BaseController<TaskPanelModel, TaskPanelView>
{
    private Listeners _listeners = null!;

    public void Appear() => model.CallAppearEvent();

    public void SetAsInteractable() => model.CallAsInteractableSetEvent();

    public void SetAsNonInteractable() => model.CallAsNonInteracbleSetEvent();

    public void SetDescription(LocalizationTextSetter description) => model.CallDescriptionSetEvent(description);

    public void SetIcon(Sprite icon) => model.CallIconSetEvent(icon);

    /// <summary>
    /// Jumps to the value, whereas UpdateProgress animates towards it from what is on display.
    /// </summary>
    public void SetProgress(int current, int target) => model.CallProgressSetEvent(current, target);

    public void UpdateProgress(int current, int target) => model.CallProgressUpdateEvent(current, target);

    public void Complete() => model.CallCompleteEvent();

    /// <summary>Slides the card out and back. Half-way it asks for the contents of the present task.</summary>
    public void Renew() => model.CallRenewEvent();

    /// <summary>
    /// Switches the progress bar off. SetProgress switches it on again, while UpdateProgress does
    /// not.
    /// </summary>
    public void CoomingSoonMode() => model.CallComingSoonModeEvent();

    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<TaskEvents.Observe.OnTaskObserveStart>(_ => SetAsNonInteractable())
        .On<TaskEvents.Observe.OnTaskObserveComplete>(_ => SetAsInteractable())
        .On<TaskEvents.OnToolInf>(e => model.CallToolInfEvent(e.Tool, e.IsSatisfied))
        .On<TaskEvents.OnResourceInf>(e => model.CallResourceInfEvent(e.Resources));

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _listeners.Add();
        // While disabled the card misses OnTaskObserveComplete, so a lock left by
        // OnTaskObserveStart is lifted here.
        SetAsInteractable();
        // Raised after the listeners are added, so that tool and resource events sent in answer
        // are heard.
        EventHolder<TaskEvents.OnTaskPanelActivated>.CallEvent(new());
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        _listeners.Remove();
    }
}

public abstract class TaskPanelView : Initiable<TaskPanelModel>;
