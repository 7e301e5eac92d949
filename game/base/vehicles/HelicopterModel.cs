/*
 * Opens the inherited, protected StartLife to the controller, which calls Init on start.
 */
namespace Game.Entity.Helicopter;

public sealed class HelicopterModel : VehicleModel
{
    public void Init() => StartLife();
}
