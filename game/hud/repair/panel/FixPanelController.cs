/*
 * Passes global repair events on to the panel's model, whose views draw the price, the position
 * and the apply button. Appear and Disappear are called directly instead, by the canvas view that
 * holds the panel. Listeners are built at awake, added at enable and removed at disable.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Shows the price of a repair and how much of it is paid, for the broken object that announced itself last.</summary>
public sealed class FixPanelController : BaseController<FixPanelModel, FixPanelView>
{
    private Listeners _listeners = null!;

    public void Appear(LocalizationTextSetter headlineTextSetter)
    {
        model.CallAppearEvent();
        model.CallHeadlineSetEvent(headlineTextSetter);
    }

    /// <summary>
    /// The callback is not run here; it travels on through the model to TweenFixPanelView.
    /// </summary>
    public void Disappear(Action onComplete) => model.CallDisappearEvent(onComplete);

    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<FixableEvents.OnUpdatePosition>(e => model.CallUpdatePositionEvent(e.WorldPosition))
        .On<FixableEvents.OnUpdateProgression>(e => model.CallProgressionUpdateEvent(e.RepairableProgressions))
        .On<FixableEvents.OnUpdateSingleProgression>(e => model.CallSingleProgressionUpdateEvent(e.RepairableProgression))
        .On<FixableEvents.OnProgressionComplete>(_ => model.CallProgressionCompleteEvent());

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _listeners.Add();
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        _listeners.Remove();
    }
}

public abstract class FixPanelView : Initiable<FixPanelModel>;

public sealed class ApplyFixPanelButton : BaseButton;
