using Game.Events;

namespace Game.Entity;

/// <summary>Where the player starts the next wave. The tile moves from territory to territory.</summary>
public sealed class WavesTileController : BaseController<WavesTileModel, WavesTileView>
{
    /// <summary>What the player reads and steps on. It stays upright, wherever the tile points.</summary>
    [Authored] private readonly Transform _face = null!;

    private Listeners _listeners = null!;

    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<TerritoryEvents.OnTileActivate>(_ => model.CallActivateEvent())
        .On<TerritoryEvents.OnTileDeactivate>(_ => model.CallDeactivateEvent())
        .On<TerritoryEvents.OnTilePositioning>(e => Place(e.Position, e.Orientation));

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

    private void Place(Vector3 position, Vector3 direction)
    {
        Transform.SetPose(position, Maths.LookRotation(direction));
        _face.Rotation = Quaternion.Identity;
    }
}

public abstract class WavesTileView : Initiable<WavesTileModel>;
