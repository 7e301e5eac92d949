/*
 * Turns the model's show and hide events into events for the craft canvas. Both ways of showing
 * activate it and then call Follow, which reports the anchor and starts the positioner; hiding
 * stops the positioner first. The positioner calls ReportAnchor on each update until it is
 * stopped.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Shows and hides the craft canvas, and reports its anchor at the end of each frame in between.</summary>
public sealed class UICraftView : CraftView
{
    [Authored] private readonly Transform _uiAnchor = null!;

    [Inject] private readonly CoroutineHandler _coroutineHandler = null!;

    /// <summary>
    /// One event object serves all reports. A listener that keeps it will see its position change
    /// with the next report.
    /// </summary>
    private readonly CraftEvent.OnUpdatePosition _position = new(Vector3.Zero);
    private ScreenUIPositioner _uiPositioner = null!;

    public override void OnInitializing()
    {
        _uiPositioner = new ScreenUIPositioner(_coroutineHandler);
        // Stays subscribed from here on; starting and stopping the positioner decides when reports
        // come.
        _uiPositioner.OnUpdate += ReportAnchor;
    }

    public override void OnSubscribeEvents()
    {
        Model.OnShowRequests += OnShowRequests;
        Model.OnShowUI += OnShowUI;
        Model.OnHideRequests += OnHideRequests;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnShowRequests -= OnShowRequests;
        Model.OnShowUI -= OnShowUI;
        Model.OnHideRequests -= OnHideRequests;
        // The hide event no longer reaches the view after this, so the positioning must be stopped
        // here.
        _uiPositioner.StopUIPositioning();
    }

    private void OnShowRequests()
    {
        EventHolder<CraftEvent.OnActivation>.CallEvent(new());
        EventHolder<CraftEvent.OnResourcesSwap>.CallEvent(new());
        EventHolder<CraftEvent.OnSwapInit>.CallEvent(new(Model.CraftData));
        Follow();
    }

    /// <summary>
    /// Activates the canvas without the swap events, since a restored run has its count already and
    /// nothing is to be chosen.
    /// </summary>
    private void OnShowUI()
    {
        EventHolder<CraftEvent.OnActivation>.CallEvent(new());
        Follow();
    }

    private void OnHideRequests()
    {
        _uiPositioner.StopUIPositioning();
        EventHolder<CraftEvent.OnDeactivation>.CallEvent(new());
    }

    private void Follow()
    {
        // Gives the canvas its place at once, without waiting for the positioner's first update.
        ReportAnchor();
        _uiPositioner.StartUIPositioning();
    }

    private void ReportAnchor()
    {
        _position.WorldPosition = _uiAnchor.Position;
        EventHolder<CraftEvent.OnUpdatePosition>.CallEvent(_position);
    }
}
