/*
 * Ties the health bar straight to the model's events: damage, recovery and a reset change it, and
 * the end of his health sends it away smoothly.
 */
namespace Game.Entity;

public sealed class HealthBarCharacterView : CharacterView
{
    [Authored, FillsItself] private readonly HealthBar _healthBar = null!;

    public override void OnInitializing()
    {
        _healthBar.Init();
        // Nothing in this view switches the bar on again; that is left to the methods it
        // subscribes.
        _healthBar.Deactivate();
    }

    public override void OnSubscribeEvents()
    {
        Model.OnDamaged += _healthBar.UpdateHealth;
        Model.OnHealthRecovered += _healthBar.RecoverHealth;
        Model.OnHealthOver += _healthBar.SmoothDeactivate;
        Model.OnHealthReset += _healthBar.Reset;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnDamaged -= _healthBar.UpdateHealth;
        Model.OnHealthRecovered -= _healthBar.RecoverHealth;
        Model.OnHealthOver -= _healthBar.SmoothDeactivate;
        Model.OnHealthReset -= _healthBar.Reset;
    }
}
