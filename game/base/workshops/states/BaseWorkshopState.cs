using Game.Events;

namespace Game.Entity;

/// <summary>A state of a workshop. It passes the panels' anchor on to the bus.</summary>
public abstract class BaseWorkshopState<TKind>(BaseStateSwitcherWorkshopView<TKind> stateSwitcher)
    : StationState<BaseWorkshopModel, WorkshopType>(stateSwitcher) where TKind : IUpgrades
{
    private readonly StationEvents<TKind>.OnUpdatePosition _position = new(Vector3.Zero);

    public override void Enter()
    {
        base.Enter();
        Model.OnUpdateAnchor += RelayAnchor;
    }

    public override void Exit()
    {
        base.Exit();
        Model.OnUpdateAnchor -= RelayAnchor;
    }

    /// <summary>Places a panel that was just shown, ahead of the report at the end of the frame.</summary>
    protected void PlacePanel() => RelayAnchor(Model.CallUIAnchorRequestEvent());

    private void RelayAnchor(Vector3 position)
    {
        _position.WorldPosition = position;
        EventHolder<StationEvents<TKind>.OnUpdatePosition>.CallEvent(_position);
    }
}
