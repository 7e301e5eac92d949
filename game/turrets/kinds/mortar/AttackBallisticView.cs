/*
 * Serves AttackBallisticState, which raises OnAttack on entry and then leaves only on the delayed
 * event sent from here.
 */
namespace Game.Entity;

/// <summary>Lobs one shell at where the target stands now, and reports a moment later that the attack is over.</summary>
public sealed class AttackBallisticView : BallisticTurretView
{
    [Authored, FillsItself] private readonly FirePoint _firePoint = null!;

    private readonly BulletSupply<BallisticBulletController> _shells = new();

    public override void OnSubscribeEvents() => Model.OnAttack += OnAttack;

    public override void OnUnsubscribeEvents() => Model.OnAttack -= OnAttack;

    private void OnAttack()
    {
        var ballistic = Model.BallisticData.Ballistic;

        // Without a target, or when the supply gives no shell, nothing is fired. The steps below
        // still run, or the state would wait for ever and never reload.
        if (Model.Target is { } target)
            _shells.Load(ballistic.BulletType, _firePoint, Model.Damage)?.Fire(Arc.Over(_firePoint.GetWorldPosition, target.GetPosition(), ballistic.BulletYOffset));

        Model.CallAttackedEvent();
        Run(DelayedAttackOver(ballistic.AttackOverDelay));
    }

    /// <summary>
    /// Leaves AttackOverDelay seconds between the shot and the switch to reload; it does not wait
    /// for the shell to land.
    /// </summary>
    private IEnumerator<Wait> DelayedAttackOver(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Model.CallDelayedAttackOverEvent();
    }
}
