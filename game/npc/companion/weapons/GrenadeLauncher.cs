namespace Game.NPCs;

/// <summary>The hand that throws. Its grenades are lent from the world's pools, and go back there by themselves.</summary>
public sealed class GrenadeLauncher : Component
{
    private Grenade _grenade = null!;

    public void Initialize(Grenade template) => _grenade = template;

    public Grenade GetGrenade() => World.Pools.Take(_grenade);
}
