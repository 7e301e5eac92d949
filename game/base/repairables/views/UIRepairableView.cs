using Game.Events;

namespace Game.Entity;

/// <summary>Opens the repair panel, and keeps it over an anchor in the world.</summary>
public sealed class UIRepairableView : RepairableView
{
    [Authored] private readonly Transform _uiAnchor = null!;

    [Inject] private readonly CoroutineHandler _coroutineHandler = null!;

    private ScreenUIPositioner _uiPositioner = null!;
    private FixableEvents.OnUpdatePosition? _position;

    public override void OnInitializing() => _uiPositioner = new ScreenUIPositioner(_coroutineHandler);

    public override void OnSubscribeEvents()
    {
        Model.OnShowRequests += Show;
        Model.OnHideRequests += Hide;
        _uiPositioner.OnUpdate += SendPosition;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnShowRequests -= Show;
        Model.OnHideRequests -= Hide;
        _uiPositioner.OnUpdate -= SendPosition;
        _uiPositioner.StopUIPositioning();
    }

    private void Show()
    {
        EventHolder<FixableEvents.OnActivation>.CallEvent(new(Model.RepairableData.GetHeaderLine()));
        SendPosition();
        _uiPositioner.StartUIPositioning();
    }

    private void Hide() => _uiPositioner.StopUIPositioning(static () => EventHolder<FixableEvents.OnDeactivation>.CallEvent(new()));

    private void SendPosition()
    {
        // It is sent in every frame, so the payload is kept for as long as the anchor stands still.
        if (_position?.WorldPosition != _uiAnchor.Position)
            _position = new(_uiAnchor.Position);

        EventHolder<FixableEvents.OnUpdatePosition>.CallEvent(_position);
    }
}
