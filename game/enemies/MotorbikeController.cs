namespace Game.Entity;

/// <summary>What the player defends.</summary>
public sealed class MotorbikeController : Component
{
    public bool IsHealthShown { get; private set; }

    public void ActivateHealth() => IsHealthShown = true;

    public void Highlight() { }

    public void Explosion() { }
}
