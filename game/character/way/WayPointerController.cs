using Game.Events;

namespace Game.Entity;

/// <summary>
/// Shows the way to where the present task wants the player: arrows run along the ground again and again, from him to his
/// goal. Cutscenes and dialogues switch it off meanwhile.
/// </summary>
public sealed class WayPointerController : BaseController<WayPointerModel, WayPointerView>
{
    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        EventHolder<TaskEvents.WayPoint.OnStartLoop>.AddListener(OnStartLoop);
        EventHolder<TaskEvents.WayPoint.OnStopLoop>.AddListener(OnStopLoop);
        EventHolder<TaskEvents.WayPoint.OnActivateLoop>.AddListener(OnActivateLoop);
        EventHolder<TaskEvents.WayPoint.OnStopAndDeactivateLoop>.AddListener(OnStopAndDeactivateLoop);
    }

    protected override void OnControllerDisable()
    {
        EventHolder<TaskEvents.WayPoint.OnStartLoop>.RemoveListener(OnStartLoop);
        EventHolder<TaskEvents.WayPoint.OnStopLoop>.RemoveListener(OnStopLoop);
        EventHolder<TaskEvents.WayPoint.OnActivateLoop>.RemoveListener(OnActivateLoop);
        EventHolder<TaskEvents.WayPoint.OnStopAndDeactivateLoop>.RemoveListener(OnStopAndDeactivateLoop);
        model.CallCompleteLoopEvent();
        base.OnControllerDisable();
    }

    private void OnStartLoop(TaskEvents.WayPoint.OnStartLoop e) => model.CallStartLoopEvent(e.Target);

    private void OnStopLoop(TaskEvents.WayPoint.OnStopLoop e) => model.CallCompleteLoopEvent();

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
