/*
 * Carries messages between a card's controller and its views, which know only this model and not
 * each other. The controller stores the kind and the site, then raises events through the Call
 * methods; a Call without listeners does nothing. Handlers run at once and in turn, so a Call
 * returns when its listeners are done.
 */
namespace Game.UI;

/// <summary>The kind that a choice button shows, and the events of its views.</summary>
public sealed class TurretBuyButtonModel : BaseModel
{
    public event Action<Sprite>? OnTurretIconSet;
    public event Action<BaseTurretData>? OnProgressBarSet;
    public event Action<int>? OnPowerSet;
    public event Action? OnIdle;
    public event Action? OnIdleComplete;
    public event Action? OnAppear;
    /// <summary>
    /// Raised when the choice screen disappears: the views drop the selection, the glow and the
    /// running tweens.
    /// </summary>
    public event Action? OnDefault;
    /// <summary>
    /// The one event here that goes from a view to the controller.
    /// </summary>
    public event Action? OnClicked;
    public event Action? OnSelect;

    /// <summary>Another button was selected in this one's place.</summary>
    public event Action? OnReselect;

    /// <summary>With the place of the selected button.</summary>
    public event Action<Vector3>? OnMoveFrom;
    /// <summary>
    /// Sent to the selected card itself, which may have given way to another one before.
    /// </summary>
    public event Action? OnMoveDefault;
    /// <summary>
    /// Raised once the whole row has appeared, so presses don't interrupt the entrance.
    /// </summary>
    public event Action? OnEnableInteraction;
    public event Action? OnDisableInteraction;

    /// <summary>Whatever kind this button shows costs an advert.</summary>
    [Authored]
    public bool IsAdvertised { get; private set; }

    /// <summary>Of the build site.</summary>
    public int ID { get; private set; }

    /// <summary>
    /// Null until the controller's first Initialize, despite its type.
    /// </summary>
    public BaseTurretData Data { get; private set; } = null!;

    public void SetID(int id) => ID = id;

    /// <summary>
    /// Raises nothing by itself. The views show the new kind only when the icon, progress bar and
    /// power events follow.
    /// </summary>
    public void SetData(BaseTurretData data) => Data = data;

    public void CallTurretIconSetEvent(Sprite icon) => OnTurretIconSet?.Invoke(icon);

    public void CallProgressBarSetEvent(BaseTurretData data) => OnProgressBarSet?.Invoke(data);

    public void CallPowerSetEvent(int power) => OnPowerSet?.Invoke(power);

    public void CallIdleEvent() => OnIdle?.Invoke();

    public void CallIdleCompleteEvent() => OnIdleComplete?.Invoke();

    public void CallAppearEvent() => OnAppear?.Invoke();

    public void CallDefaultEvent() => OnDefault?.Invoke();

    public void CallClickedEvent() => OnClicked?.Invoke();

    public void CallSelectEvent() => OnSelect?.Invoke();

    public void CallReselectEvent() => OnReselect?.Invoke();

    public void CallMoveFromEvent(Vector3 position) => OnMoveFrom?.Invoke(position);

    public void CallMoveDefaultEvent() => OnMoveDefault?.Invoke();

    public void CallEnableInteractionEvent() => OnEnableInteraction?.Invoke();

    public void CallDisableInteractionEvent() => OnDisableInteraction?.Invoke();
}
