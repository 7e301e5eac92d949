/*
 * Ties the health bar to the model: the bar follows it from subscription to unsubscription, and
 * the model's immortality events switch the bar's immortal mode on and off.
 */
namespace Game.Entity.Motorbike;

/// <summary>Shows its health while a wave goes on, and how long nothing can hurt it.</summary>
public sealed class HealthUIBaseObjectView : MotorbikeView
{
    [Authored, FillsItself] private readonly ImmortalHealthBar _healthBar = null!;

    public override void OnInitializing()
    {
        _healthBar.Init();
        // The bar starts hidden; Init comes first, while it is still active.
        _healthBar.Deactivate();
    }

    public override void OnSubscribeEvents()
    {
        _healthBar.Follow(Model);
        Model.OnImmortalityStart += _healthBar.ActivateImmortalMode;
        Model.OnImmortalityComplete += _healthBar.DeactivateImmortalMode;
    }

    public override void OnUnsubscribeEvents()
    {
        _healthBar.Leave(Model);
        Model.OnImmortalityStart -= _healthBar.ActivateImmortalMode;
        Model.OnImmortalityComplete -= _healthBar.DeactivateImmortalMode;
    }
}
