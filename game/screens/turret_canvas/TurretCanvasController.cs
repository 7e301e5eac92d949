using Game.Events;

namespace Game.UI;

/// <summary>Shows the panels of all build sites: a progress panel for each running timer, and the one upgrade panel.</summary>
public sealed class TurretCanvasController : BaseController<TurretCanvasModel, TurretCanvasView>
{
    private Listeners _listeners = null!;

    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<TurretEvents.OnTurretInit>(ShowProgress)
        .On<TurretEvents.OnUIUpgradeShow>(_ => ShowUpgrade())
        .On<TurretEvents.OnUIUpgradeHide>(_ => model.CallUpgradeDeactivateEvent())
        .On<TutorialEvents.OnTurretClaimHandTutorial>(_ => model.CallTurretClaimHandTutorialEvent())
        .On<TutorialEvents.OnTurretBuildingComplete>(_ => model.CallHandTutorialDeactivateEvent());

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

    private void ShowProgress(TurretEvents.OnTurretInit e)
    {
        model.CallActivateEvent();
        model.CallProgressionInitEvent(e.BuildData, e.Timer, e.Icon);
    }

    private void ShowUpgrade()
    {
        model.CallActivateEvent();
        model.CallUpgradeActivateEvent();
    }
}

public abstract class TurretCanvasView : Initiable<TurretCanvasModel>;
