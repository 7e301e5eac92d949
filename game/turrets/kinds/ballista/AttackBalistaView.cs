/*
 * Turns the model's attack event into a delayed shot. OnAttack schedules Fire, which launches the
 * bolt and reports the attack as done. LeaveField travels with the bolt as a callback and takes a
 * field from the pool at the bolt's position.
 */
using Entities.Areas;

namespace Game.Entity;

/// <summary>Fires one bolt a moment after each attack, and puts an electric field where its flight ends.</summary>
public sealed class AttackBalistaView : BalistaTurretView
{
    [Authored, FillsItself] private readonly FirePoint _firePoint = null!;
    [Authored] private readonly EMPArea _areaPrefab = null!;

    /// <summary>
    /// Both delegates are created on first use and then reused, so later shots don't allocate new
    /// ones.
    /// </summary>
    private Action? _fire;
    private Action<IBulletSpawnable>? _leaveField;

    public override void OnSubscribeEvents() => Model.OnAttack += OnAttack;

    public override void OnUnsubscribeEvents() => Model.OnAttack -= OnAttack;

    private void OnAttack() => CallLater(Model.Data.Balista.DelayBeforeAttack, _fire ??= Fire);

    private void Fire()
    {
        _firePoint.Load(Model.Data.Balista.BulletPrefab, Model.Damage, _leaveField ??= LeaveField).Fire();
        Model.CallAttackedEvent();
    }

    private void LeaveField(IBulletSpawnable bolt)
    {
        var balista = Model.Data.Balista;
        // The field has its own damage from the data, so perks are applied here. The bolt uses
        // Model.Damage instead.
        var damage = Model.PerkBonusProvider.ModifyTurretDamageByPerks(balista.AreaDamage);

        World.Pools.Take(_areaPrefab, bolt.GetTransform().Position, Quaternion.Identity)
            .Initialize(balista.AreaRadius, Model.Data.Overlap.TargetLayer, damage, balista.AreaDamageDelay, balista.AreaLifetime);
    }
}
