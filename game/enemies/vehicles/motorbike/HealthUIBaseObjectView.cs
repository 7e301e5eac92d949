/*
 * Connects the motorbike's health bar to the events of its model. The wiring resembles Follow in
 * VehicleParts, with two more events that switch the bar into and out of its immortal mode. The
 * bar is set up once and hidden, then shown and faded by the events.
 */
namespace Game.Entity.Motorbike;

/// <summary>Shows its health while a wave goes on, and how long nothing can hurt it.</summary>
public sealed class HealthUIBaseObjectView : MotorbikeView
{
    [Authored, FillsItself] private readonly ImmortalHealthBar _healthBar = null!;

    public override void OnInitializing()
    {
        // Set up before it is hidden and before any event can reach it.
        _healthBar.Init();
        _healthBar.Deactivate();
    }

    public override void OnSubscribeEvents()
    {
        Model.OnRestore += OnRestore;
        Model.OnHealthActivate += _healthBar.Activate;
        Model.OnHealthUpdate += OnHealthUpdate;
        Model.OnHealthOver += _healthBar.SmoothDeactivate;
        Model.OnRepair += _healthBar.SmoothDeactivate;
        Model.OnImmortalityStart += _healthBar.ActivateImmortalMode;
        Model.OnImmortalityComplete += _healthBar.DeactivateImmortalMode;
    }

    /// <summary>
    /// Has to name the same methods as OnSubscribeEvents; one left out would go on driving the bar.
    /// </summary>
    public override void OnUnsubscribeEvents()
    {
        Model.OnRestore -= OnRestore;
        Model.OnHealthActivate -= _healthBar.Activate;
        Model.OnHealthUpdate -= OnHealthUpdate;
        Model.OnHealthOver -= _healthBar.SmoothDeactivate;
        Model.OnRepair -= _healthBar.SmoothDeactivate;
        Model.OnImmortalityStart -= _healthBar.ActivateImmortalMode;
        Model.OnImmortalityComplete -= _healthBar.DeactivateImmortalMode;
    }

    private void OnRestore(bool isReview) => _healthBar.RestoreAfterWave(isReview);

    /// <summary>
    /// The bar wants a share, so 100 percent becomes 1 and 45 becomes 0.45.
    /// </summary>
    private void OnHealthUpdate(float percentage) => _healthBar.ShowShare(percentage / 100);
}
