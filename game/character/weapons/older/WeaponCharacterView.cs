/*
 * Ties the character's events to its gun: activation shows it, deactivation and restoring hide it,
 * and aiming is passed on. A shot goes the other way, from the gun to the character's shoot event.
 */
using Game.Entity.Weapon;

namespace Game.Entity;

/// <summary>Holds the older kind of hand weapon: a single gun whose model changes with its level.</summary>
public sealed class WeaponCharacterView : CharacterView
{
    [Authored, FillsItself] private readonly WeaponController _weapon = null!;

    public override void OnInitializing()
    {
        // Comes first, because the two calls below work on the gun's model at once.
        _weapon.ForceInit();
        // Hands over a reference, so boosts added to this handler later count without another
        // call.
        _weapon.Initialize(Model.BoostHandler);
        _weapon.Hide();
    }

    public override void OnSubscribeEvents()
    {
        _weapon.OnShooted += Model.CallShootEvent;
        Model.OnWeaponActivate += _weapon.Show;
        Model.OnWeaponDeactivate += _weapon.Hide;
        Model.OnRestore += _weapon.Hide;
        Model.OnAiming += _weapon.Aiming;
    }

    public override void OnUnsubscribeEvents()
    {
        _weapon.OnShooted -= Model.CallShootEvent;
        Model.OnWeaponActivate -= _weapon.Show;
        Model.OnWeaponDeactivate -= _weapon.Hide;
        Model.OnRestore -= _weapon.Hide;
        Model.OnAiming -= _weapon.Aiming;
    }
}
