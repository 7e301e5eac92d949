namespace Game.UI;

/// <summary>Stops the game's time while its window is open, so that no enemy attacks a player who can't steer.</summary>
public sealed class StopsTheGame : Component
{
    protected override void OnEnable() => World.Time.Hold(this);

    protected override void OnDisable() => World.Time.Release(this);
}
