/*
 * Puts a delay between the attack event and the shot, and reports the attack only once the ball
 * has left.
 */
namespace Game.Entity;

/// <summary>Fires one ball a moment after each attack.</summary>
public sealed class AttackPlasmagunView : PlasmagunTurretView
{
    [Authored, FillsItself] private readonly FirePoint _firePoint = null!;

    private Action? _fire;

    public override void OnSubscribeEvents() => Model.OnAttack += OnAttack;

    public override void OnUnsubscribeEvents() => Model.OnAttack -= OnAttack;

    /// <summary>
    /// The delegate is made on the first attack and reused. Damage is read in Fire, so it is the
    /// value after the delay.
    /// </summary>
    private void OnAttack() => CallLater(Model.Data.Plasmagun.DelayBeforeAttack, _fire ??= Fire);

    private void Fire()
    {
        _firePoint.Load(Model.Data.Plasmagun.BulletPrefab, Model.Damage).Fire();
        Model.CallAttackedEvent();
    }
}
