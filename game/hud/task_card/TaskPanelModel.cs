/*
 * Connects the task card's controller and views through events that pass their data on and store
 * none of it, so a late subscriber learns nothing of earlier calls. Signals start on both sides:
 * TaskPanelController raises most of them, while PressTaskView reports presses and
 * AnimationTaskView locks and unlocks the card around its moves.
 */
namespace Game.UI;

public sealed class TaskPanelModel : BaseModel
{
    public event Action? OnAppear;
    /// <summary>
    /// Raised by PressTaskView after its camera check; AnimationTaskView answers with the press
    /// bounce.
    /// </summary>
    public event Action? OnPressed;
    public event Action? OnAsInteractableSet;
    public event Action? OnAsNonInteracbleSet;
    public event Action<LocalizationTextSetter>? OnDescriptionSet;
    public event Action<Sprite>? OnIconSet;
    /// <summary>
    /// Both progress events carry the current value first, then the target.
    /// </summary>
    public event Action<int, int>? OnProgressSet;
    public event Action<int, int>? OnProgressUpdate;
    public event Action? OnComplete;
    public event Action? OnRenew;
    public event Action? OnComingSoonMode;
    public event Action<ToolData, bool>? OnToolInf;
    public event Action<IReadOnlyList<ResourceCapacity>>? OnResourceInf;

    public void CallAppearEvent() => OnAppear?.Invoke();
    public void CallPressedEvent() => OnPressed?.Invoke();
    public void CallAsInteractableSetEvent() => OnAsInteractableSet?.Invoke();
    public void CallAsNonInteracbleSetEvent() => OnAsNonInteracbleSet?.Invoke();
    public void CallDescriptionSetEvent(LocalizationTextSetter description) => OnDescriptionSet?.Invoke(description);
    public void CallIconSetEvent(Sprite icon) => OnIconSet?.Invoke(icon);
    public void CallProgressSetEvent(int current, int target) => OnProgressSet?.Invoke(current, target);
    public void CallProgressUpdateEvent(int current, int target) => OnProgressUpdate?.Invoke(current, target);
    public void CallCompleteEvent() => OnComplete?.Invoke();
    public void CallRenewEvent() => OnRenew?.Invoke();
    public void CallComingSoonModeEvent() => OnComingSoonMode?.Invoke();
    public void CallToolInfEvent(ToolData tool, bool isSatisfied) => OnToolInf?.Invoke(tool, isSatisfied);
    public void CallResourceInfEvent(IReadOnlyList<ResourceCapacity> resources) => OnResourceInf?.Invoke(resources);
}
