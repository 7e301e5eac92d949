using Game.Events;

namespace Game.Entity;

/// <summary>Where the player starts the next wave. The tile moves from territory to territory.</summary>
public sealed class WavesTileController : BaseController<WavesTileModel, WavesTileView>
{
    private Listeners _listeners = null!;

    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<TerritoryEvents.OnTileActivate>(_ => model.CallActivateEvent())
        .On<TerritoryEvents.OnTileDeactivate>(_ => model.CallDeactivateEvent())
        .On<TerritoryEvents.OnTilePositioning>(e => Transform.SetPose(e.Position, Maths.LookRotation(e.Orientation)));

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _listeners.Add();
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        _listeners.Remove();
        EventHolder<UIEvents.OnStartButtonDeactivate>.CallEvent(new());
    }
}

public abstract class WavesTileView : Initiable<WavesTileModel>;
