/*
 * Answers each attack with a bullet that carries the model's current damage.
 */
namespace Game.Entity;

/// <summary>Fires one bullet for each attack.</summary>
public sealed class AttackMachinegunView : MachinegunTurretView
{
    [Authored, FillsItself] private readonly FirePoint _firePoint = null!;

    public override void OnSubscribeEvents() => Model.OnAttack += OnAttack;

    public override void OnUnsubscribeEvents() => Model.OnAttack -= OnAttack;

    private void OnAttack()
    {
        _firePoint.Load(Model.MachinegunData.Machinegun.BulletPrefab, Model.Damage).Fire();
        // Comes after the shot, because the belt and the muzzle flash count a round on this event.
        Model.CallAttackedEvent();
    }
}
