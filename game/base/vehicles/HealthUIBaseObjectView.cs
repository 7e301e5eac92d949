/*
 * Drives the health bar from the model's events. The bar is hidden at first, appears on
 * OnHealthActivate, and fades out when health runs out or the vehicle is repaired.
 */
namespace Game.Entity;

/// <summary>Shows the vehicle's health while a wave goes on.</summary>
public sealed class HealthUIBaseObjectView : GeneralVehicleView
{
    [Authored, FillsItself] private readonly HealthBar _healthBar = null!;

    public override void OnInitializing()
    {
        _healthBar.Init();
        _healthBar.Deactivate();
    }

    public override void OnSubscribeEvents()
    {
        Model.OnRestore += OnRestore;
        Model.OnHealthActivate += _healthBar.Activate;
        Model.OnHealthUpdate += OnHealthUpdate;
        Model.OnHealthReset += OnHealthReset;
        Model.OnHealthOver += _healthBar.SmoothDeactivate;
        Model.OnRepair += _healthBar.SmoothDeactivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnRestore -= OnRestore;
        Model.OnHealthActivate -= _healthBar.Activate;
        Model.OnHealthUpdate -= OnHealthUpdate;
        Model.OnHealthReset -= OnHealthReset;
        Model.OnHealthOver -= _healthBar.SmoothDeactivate;
        Model.OnRepair -= _healthBar.SmoothDeactivate;
    }

    private void OnRestore(bool isFightGoingOn)
    {
        _healthBar.Restore();

        // The model raises OnRepair just before OnRestore, so the bar has already been told to
        // fade. If the fight goes on, it must be activated again here.
        if (isFightGoingOn)
            _healthBar.Activate();
        else
            _healthBar.SmoothDeactivate();
    }

    /// <summary>
    /// 100 is per cent: a reset takes the same path as a blow, with a full bar as its result.
    /// </summary>
    private void OnHealthReset() => OnHealthUpdate(100);

    private void OnHealthUpdate(float percentage)
    {
        // The bar works with shares from 0 to 1: 45 per cent becomes 0.45.
        var share = percentage / 100;
        _healthBar.UpdateHealthValue(share);
        _healthBar.DelayedUpdateDamageValue(share);
    }
}
