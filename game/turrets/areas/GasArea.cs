namespace Game.Entity;

/// <summary>A cloud of gas on the ground, waiting for a spark.</summary>
public sealed class GasArea : Component
{
    /// <summary>Explodes with all clouds that touch it.</summary>
    public void DoExplosion() => World.Pools.GiveBack(this);
}
