/*
 * Turns global repair and tutorial events into calls on the canvas model, which passes them to the
 * views. Closing takes two steps: the disappear event carries CallDeactivateEvent, so the canvas
 * object goes off when the panel reports that its fade is over. Listeners are built at awake,
 * added at enable and removed at disable.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Opens the repair panel while the player stands at a broken object, and shows the repair tutorial over it.</summary>
public sealed class FixCanvasController : BaseController<FixCanvasModel, FixCanvasView>
{
    private Listeners _listeners = null!;

    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<FixableEvents.OnActivation>(e =>
        {
            // Comes first, so the canvas object is on when the panel starts to appear.
            model.CallActivateEvent();
            model.CallAppearEvent(e.Headline);
        })
        .On<FixableEvents.OnDeactivation>(_ => model.CallDisappearEvent(model.CallDeactivateEvent))
        .On<TutorialEvents.OnRepairTutorialStart>(_ =>
        {
            model.CallFadeScreenInEvent();
            model.CallResourceSearchTutorialEvent();
        })
        .On<TutorialEvents.OnRepairTutorialComplete>(_ =>
        {
            model.CallFadeScreenOutEvent();
            model.CallTutorialDeactivateEvent();
        });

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

public abstract class FixCanvasView : Initiable<FixCanvasModel>;
