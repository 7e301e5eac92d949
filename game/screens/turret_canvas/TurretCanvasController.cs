using Game.Events;

namespace Game.UI;

/// <summary>Shows the panels of all build sites: a progress panel for each running timer, and the one upgrade panel.</summary>
public sealed class TurretCanvasController : BaseController<TurretCanvasModel, TurretCanvasView>
{
    [Authored, FillsItself] private readonly Canvas _canvas = null!;

    /// <summary>The tutorial dims the game with a shade on the HUD. Meanwhile the panels lie above it, at this order.</summary>
    [Authored] private readonly int _tutorialOrder = 1;

    private Listeners _listeners = null!;
    private int _usualOrder;

    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<TurretEvents.OnTurretInit>(ShowProgress)
        .On<TurretEvents.OnUIUpgradeShow>(_ => ShowUpgrade())
        .On<TurretEvents.OnUIUpgradeHide>(_ => model.CallUpgradeDeactivateEvent())
        .On<TutorialEvents.OnTurretBuildingAwait>(_ => _canvas.Order = _tutorialOrder)
        .On<TutorialEvents.OnTurretClaimHandTutorial>(_ => model.CallTurretClaimHandTutorialEvent())
        .On<TutorialEvents.OnTurretBuildingComplete>(_ => EndTutorial());

    protected override void OnInit() => _usualOrder = _canvas.Order;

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

    private void EndTutorial()
    {
        _canvas.Order = _usualOrder;
        model.CallHandTutorialDeactivateEvent();
    }

    private void ShowUpgrade()
    {
        model.CallActivateEvent();
        model.CallUpgradeActivateEvent();
    }
}

public abstract class TurretCanvasView : Initiable<TurretCanvasModel>;
