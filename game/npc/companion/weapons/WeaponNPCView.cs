/*
 * Turns the model's events into calls on a weapon and on the reload display, and the weapon's
 * events back into calls on the model. An attack event fires at most one shot, and only when the
 * next shot is due and an enemy is in line. The weapon's ammo events then redraw the display or
 * ask the model for the reload state. The magazine is refilled when the model reports that
 * recovery is complete.
 */
using Game.UI;

namespace Game.NPCs;

/// <summary>Fires a companion's gun at the pace of his level whenever an enemy is before the muzzle, and shows the magazine.</summary>
public sealed class WeaponNPCView(ShooterNPCModel model, IPerkBonusProvider perkBonusProvider, ShooterInspector inspector)
    : NPCView<ShooterNPCModel>(model)
{
    /// <summary>Metres; about the size of a bullet.</summary>
    private const float PointBlank = 0.1f;

    private readonly Weapon _weapon = inspector.Weapon;
    private readonly ReloadUI _reloadUI = inspector.ReloadUI;
    private double _nextShotTime;

    protected override void OnInitialized() => _weapon.Initialize();

    protected override void OnSubscribeEvents()
    {
        Model.OnAimStart += _reloadUI.Show;
        Model.OnGuardMode += _reloadUI.Hide;
        Model.OnIdleEnter += _reloadUI.Hide;
        Model.OnAttack += OnAttack;
        Model.OnRecoverStart += _reloadUI.Hide;
        Model.OnRecoverComplete += OnRecoverComplete;
        Model.OnRescueStart += _weapon.Deactivate;
        Model.OnRescueComplete += _weapon.Activate;
        _weapon.OnAmmoUsed += OnAmmoUsed;
        _weapon.OnAmmoEmpty += OnAmmoEmpty;
    }

    /// <summary>
    /// Mirrors the subscriptions one for one; a handler added above and not removed here would keep
    /// running after the view is unsubscribed.
    /// </summary>
    protected override void OnUnsubscribeEvents()
    {
        Model.OnAimStart -= _reloadUI.Show;
        Model.OnGuardMode -= _reloadUI.Hide;
        Model.OnIdleEnter -= _reloadUI.Hide;
        Model.OnAttack -= OnAttack;
        Model.OnRecoverStart -= _reloadUI.Hide;
        Model.OnRecoverComplete -= OnRecoverComplete;
        Model.OnRescueStart -= _weapon.Deactivate;
        Model.OnRescueComplete -= _weapon.Activate;
        _weapon.OnAmmoUsed -= OnAmmoUsed;
        _weapon.OnAmmoEmpty -= OnAmmoEmpty;
    }

    private void OnAttack(Transform target)
    {
        var now = _weapon.World.Time.Now;

        // The cheap clock test comes first, so the physics queries run only when a shot is due.
        if (now < _nextShotTime || !IsEnemyAhead())
            return;

        // Set anew for each shot, so an upgrade or a perk counts from the next shot on.
        _weapon.SetDamage(perkBonusProvider.ModifyNPCDamageByPerks(Model.UpgradeData.Damage));
        _weapon.Shoot();
        Model.CallAttackedEvent();
        // AttackFrequency is the gap between shots, not a rate. With 0.5, a shot at 10.0 allows
        // the next at 10.5; if that one falls at 10.7, the following waits until 11.2.
        _nextShotTime = now + Model.UpgradeData.AttackFrequency;
    }

    private bool IsEnemyAhead()
    {
        var (physics, muzzle, enemies) = (_weapon.World.Physics, _weapon.AimPoint, GameConfig.Instance.Enemy.General.EnemyLayer);

        // A ray doesn't see the collider that it starts in, and a huge zombie strikes from that close.
        return physics.Ray(muzzle.Position, muzzle.Forward, float.PositiveInfinity, enemies, out _)
            || physics.Touches(muzzle.Position, PointBlank, enemies);
    }

    private void OnRecoverComplete()
    {
        _weapon.Reload();
        _reloadUI.ProgressToDefault();
    }

    private void OnAmmoUsed() => _reloadUI.UpdateProgress(_weapon.CurrentAmmo, _weapon.AmmoCapacity);

    private void OnAmmoEmpty() => Model.CallStateSwitchEvent(NPCState.Reload);
}
