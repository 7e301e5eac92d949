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

public sealed class TaskPanelModel : BaseModel
{
    public event Action? OnAppear;
    public event Action? OnAsInteractableSet;
    public event Action? OnAsNonInteracbleSet;
    public event Action<LocalizationTextSetter>? OnDescriptionSet;
    public event Action<Sprite>? OnIconSet;
    public event Action<int, int>? OnProgressSet;
    public event Action<int, int>? OnProgressUpdate;
    public event Action? OnComplete;
    public event Action? OnRenew;
    public event Action? OnComingSoonMode;

    public void CallAppearEvent() => OnAppear?.Invoke();
    public void CallAsInteractableSetEvent() => OnAsInteractableSet?.Invoke();
    public void CallAsNonInteracbleSetEvent() => OnAsNonInteracbleSet?.Invoke();
    public void CallDescriptionSetEvent(LocalizationTextSetter description) => OnDescriptionSet?.Invoke(description);
    public void CallIconSetEvent(Sprite icon) => OnIconSet?.Invoke(icon);
    public void CallProgressSetEvent(int current, int target) => OnProgressSet?.Invoke(current, target);
    public void CallProgressUpdateEvent(int current, int target) => OnProgressUpdate?.Invoke(current, target);
    public void CallCompleteEvent() => OnComplete?.Invoke();
    public void CallRenewEvent() => OnRenew?.Invoke();
    public void CallComingSoonModeEvent() => OnComingSoonMode?.Invoke();
}

public abstract class TaskPanelView : Initiable<TaskPanelModel>;
