/*
 * Runs a ScreenUIPositioner between the model's show and hide events. Each of its updates sends
 * the anchor's position through the model to the current workshop state, which passes it on to the
 * bus.
 */
namespace Game.Entity;

/// <summary>Reports the panels' anchor at the end of each frame while they are shown.</summary>
public sealed class UIWorkshopView : GeneralWorkshopView
{
    [Authored] private readonly Transform _uiAnchor = null!;

    [Inject] private readonly CoroutineHandler _coroutineHandler = null!;

    private ScreenUIPositioner _uiPositioner = null!;

    public override void OnInitializing()
    {
        // Must exist before OnSubscribeEvents, which takes its methods as handlers.
        _uiPositioner = new ScreenUIPositioner(_coroutineHandler);
        _uiPositioner.OnUpdate += () => Model.CallUpdateAnchorEvent(_uiAnchor.Position);
    }

    public override void OnSubscribeEvents()
    {
        Model.OnShowRequests += _uiPositioner.StartUIPositioning;
        Model.OnShowUI += _uiPositioner.StartUIPositioning;
        Model.OnHideRequests += OnHideRequests;
        Model.OnUIAnchorRequest += OnUIAnchorRequest;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnShowRequests -= _uiPositioner.StartUIPositioning;
        Model.OnShowUI -= _uiPositioner.StartUIPositioning;
        Model.OnHideRequests -= OnHideRequests;
        Model.OnUIAnchorRequest -= OnUIAnchorRequest;
        // Once unsubscribed, no hide event can reach this view, so the positioner is stopped here.
        OnHideRequests();
    }

    private void OnHideRequests() => _uiPositioner.StopUIPositioning();

    /// <summary>
    /// Answers at once, between reports. With no subscriber the model returns Vector3.Zero instead.
    /// </summary>
    private Vector3 OnUIAnchorRequest() => _uiAnchor.Position;
}
