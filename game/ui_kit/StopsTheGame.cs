namespace Game.UI;

/// <summary>Holds the clock while its window is open, so that nothing bites a player who can't steer.</summary>
public sealed class StopsTheGame : Component
{
    protected override void OnEnable() => World.Time.Hold(this);

    protected override void OnDisable() => World.Time.Release(this);
}
