/*
 * Answers the model's attack event with a rocket towards TargetPoint, then reports the attack as
 * done. LeaveIce goes along as the rocket's callback and takes an ice area from the pool.
 */
using Entities.Areas;

namespace Game.Entity;

/// <summary>Fires a rocket at the fixed point, and puts ice where its flight ends.</summary>
public sealed class AttackFreezerRocketView : FreezerRocketTurretView
{
    [Authored, FillsItself] private readonly FirePoint _firePoint = null!;
    [Authored] private readonly FreezeArea _freezeArea = null!;

    /// <summary>
    /// Created at the first shot and reused for later ones.
    /// </summary>
    private Action<IBulletSpawnable>? _leaveIce;

    [Authored]
    public Transform TargetPoint { get; private set; } = null!;

    public override void OnSubscribeEvents() => Model.OnAttack += OnAttack;

    public override void OnUnsubscribeEvents() => Model.OnAttack -= OnAttack;

    private void OnAttack()
    {
        _firePoint.Load(Model.FreezerRocketData.FreezerRocket.BulletPrefab, Model.Damage, _leaveIce ??= LeaveIce).Fire(TargetPoint);
        Model.CallAttackedEvent();
    }

    private void LeaveIce(IBulletSpawnable rocket)
    {
        var ice = Model.FreezerRocketData.FreezerRocket;

        // The ice is placed at the rocket's own position, not at TargetPoint, so it lies where the
        // flight really ended.
        World.Pools.Take(_freezeArea, rocket.GetTransform().Position, Quaternion.Identity)
            .Initialize(ice.FirstFreezeRadius, ice.FreezeRadius, Model.GeneralData.Overlap.TargetLayer, ice.FreezeSpeedCoef, ice.FreezeAreaLifetime);
    }
}
