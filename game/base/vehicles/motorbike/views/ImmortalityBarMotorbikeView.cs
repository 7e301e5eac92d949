/*
 * Ties the bar's immortal mode to the start and completion of immortality. The bar's own methods
 * are the handlers, and a delegate equals another with the same target and method, so -= finds
 * them.
 */
namespace Game.Entity;

/// <summary>Shows on the health bar how long nothing can hurt the motorbike.</summary>
public sealed class ImmortalityBarMotorbikeView : MotorbikeView
{
    [Authored, FillsItself] private readonly ImmortalHealthBar _healthBar = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnImmortalityStart += _healthBar.ActivateImmortalMode;
        Model.OnImmortalityComplete += _healthBar.DeactivateImmortalMode;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnImmortalityStart -= _healthBar.ActivateImmortalMode;
        Model.OnImmortalityComplete -= _healthBar.DeactivateImmortalMode;
    }
}
