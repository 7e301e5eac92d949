/*
 * Turns the weapon model's events into particles: a glow while the weapon is both shown and
 * multiplied, and a muzzle burst with one bullet particle for each reported shot.
 */
namespace Game.Entity.Weapon;

public sealed class VFXWeaponView : WeaponView
{
    [Authored] private readonly ParticleSystem _muzzleShoot = null!;
    [Authored] private readonly ParticleSystem _bullets = null!;
    [Authored] private readonly ParticleSystem _multiplyFX = null!;

    public override void OnInitializing() => ShowMultiplied();

    public override void OnSubscribeEvents()
    {
        Model.OnShow += ShowMultiplied;
        Model.OnHide += ShowMultiplied;
        Model.OnMultiplyStatusUpdated += ShowMultiplied;
        Model.OnShooted += OnShooted;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnShow -= ShowMultiplied;
        Model.OnHide -= ShowMultiplied;
        Model.OnMultiplyStatusUpdated -= ShowMultiplied;
        Model.OnShooted -= OnShooted;
    }

    /// <summary>
    /// Reads both flags afresh, so one handler serves showing, hiding and status changes. It relies
    /// on the model setting its flag before it raises the event.
    /// </summary>
    private void ShowMultiplied() => _multiplyFX.Object.SetActive(Model.IsShowed && Model.IsMultiply);

    private void OnShooted()
    {
        _muzzleShoot.Play();
        _bullets.Emit(1);
    }
}
