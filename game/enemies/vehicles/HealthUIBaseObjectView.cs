/*
 * Ties the helicopter's health bar to its model through Follow and Leave in VehicleParts; the bar
 * is set up first and stays hidden until an event shows it.
 */
namespace Game.Entity.Helicopter;

public sealed class HealthUIBaseObjectView : HelicopterView
{
    [Authored, FillsItself] private readonly HealthBar _healthBar = null!;

    public override void OnInitializing()
    {
        _healthBar.Init();
        _healthBar.Deactivate();
    }

    public override void OnSubscribeEvents() => _healthBar.Follow(Model);

    public override void OnUnsubscribeEvents() => _healthBar.Leave(Model);
}
