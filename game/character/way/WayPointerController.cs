using Game.Events;

namespace Game.Entity;

/// <summary>
/// Shows the way to where the present task wants the player: arrows run along the ground again and again, from him to his
/// goal. Cutscenes and dialogues switch it off meanwhile.
/// </summary>
public sealed class WayPointerController : BaseController<WayPointerModel, WayPointerView>
{
    private Listeners _listeners = null!;

    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<TaskEvents.WayPoint.OnStartLoop>(e => model.CallStartLoopEvent(e.Target))
        .On<TaskEvents.WayPoint.OnStopLoop>(_ => model.CallCompleteLoopEvent())
        .On<TaskEvents.WayPoint.OnActivateLoop>(OnActivateLoop)
        .On<TaskEvents.WayPoint.OnStopAndDeactivateLoop>(OnStopAndDeactivateLoop);

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _listeners.Add();
    }

    protected override void OnControllerDisable()
    {
        _listeners.Remove();
        model.CallCompleteLoopEvent();
        base.OnControllerDisable();
    }

    private void OnActivateLoop(TaskEvents.WayPoint.OnActivateLoop e)
    {
        model.IsActivate = true;

        // The task then names its target again.
        EventHolder<TaskEvents.WayPoint.OnLoopActivated>.CallEvent(new());
    }

    private void OnStopAndDeactivateLoop(TaskEvents.WayPoint.OnStopAndDeactivateLoop e)
    {
        model.CallCompleteLoopEvent();
        model.IsActivate = false;
    }
}

public abstract class WayPointerView : Initiable<WayPointerModel>;
