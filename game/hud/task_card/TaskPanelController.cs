namespace Game.UI;

/// <summary>The card of the present task. Whoever wants to change it speaks to its model, and its views show it.</summary>
public sealed class TaskPanelController : BaseController<TaskPanelModel, TaskPanelView>
{
    public void Appear() => model.CallAppearEvent();

    public void SetAsInteractable() => model.CallAsInteractableSetEvent();

    public void SetAsNonInteractable() => model.CallAsNonInteracbleSetEvent();

    public void SetDescription(LocalizationTextSetter description) => model.CallDescriptionSetEvent(description);

    public void SetIcon(Sprite icon) => model.CallIconSetEvent(icon);

    public void SetProgress(int current, int target) => model.CallProgressSetEvent(current, target);

    public void UpdateProgress(int current, int target) => model.CallProgressUpdateEvent(current, target);

    public void Complete() => model.CallCompleteEvent();

    /// <summary>Slides the card out and back. Half-way it asks for the contents of the present task.</summary>
    public void Renew() => model.CallRenewEvent();

    public void CoomingSoonMode() => model.CallComingSoonModeEvent();
}

public abstract class TaskPanelView : Initiable<TaskPanelModel>;
