using Game.Events;

namespace Game.Entity;

/// <summary>Where the player starts the next wave. The tile moves from territory to territory.</summary>
public sealed class WavesTileController : BaseController<WavesTileModel, WavesTileView>
{
    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        EventHolder<TerritoryEvents.OnTileActivate>.AddListener(OnTileActivate);
        EventHolder<TerritoryEvents.OnTileDeactivate>.AddListener(OnTileDeactivate);
        EventHolder<TerritoryEvents.OnTilePositioning>.AddListener(OnTilePositioning);
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        EventHolder<TerritoryEvents.OnTileActivate>.RemoveListener(OnTileActivate);
        EventHolder<TerritoryEvents.OnTileDeactivate>.RemoveListener(OnTileDeactivate);
        EventHolder<TerritoryEvents.OnTilePositioning>.RemoveListener(OnTilePositioning);
        EventHolder<UIEvents.OnStartButtonDeactivate>.CallEvent(new());
    }

    private void OnTileActivate(TerritoryEvents.OnTileActivate e) => model.CallActivateEvent();

    private void OnTileDeactivate(TerritoryEvents.OnTileDeactivate e) => model.CallDeactivateEvent();

    private void OnTilePositioning(TerritoryEvents.OnTilePositioning e) =>
        Transform.SetPose(e.Position, Maths.LookRotation(e.Orientation));
}

public sealed class WavesTileModel : BaseModel
{
    public event Action? OnActivate;
    public event Action? OnDeactivate;

    public void CallActivateEvent() => OnActivate?.Invoke();

    public void CallDeactivateEvent() => OnDeactivate?.Invoke();
}
