/*
 * Runs a salvo as a routine that outlasts the attack event which began it. OnAttack starts one
 * only if none is running, and Shooting fires the muzzles in list order with a pause after each.
 * When the ammunition runs out, a second routine waits and raises OnDelayedAttackOver, on which
 * AttackColtTurretState starts the reload.
 */
namespace Game.Entity;

/// <summary>Fires salvos of one bullet from each muzzle. A salvo that has begun is finished, whatever ammunition is left.</summary>
public sealed class AttackColtView : ColtTurretView, IChecked
{
    /// <summary>In firing order.</summary>
    [Authored, FillsItself] private readonly List<FirePoint> _firePoints = [];

    private readonly BulletSupply<ColtBulletController> _bullets = new();
    private Routine? _shootingProcess;

    /// <summary>
    /// True before the first salvo, when the routine is null, and after one is done. Attack events
    /// in between are ignored.
    /// </summary>
    private bool IsShootPossible => _shootingProcess is not { IsDone: false };

    public override void OnSubscribeEvents()
    {
        Model.OnAttack += OnAttack;
        Model.OnAmmoEmpty += OnAmmoEmpty;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAttack -= OnAttack;
        Model.OnAmmoEmpty -= OnAmmoEmpty;
        Stop(_shootingProcess);
    }

    void IChecked.Check(ContentCheck check) => check.That(_firePoints.Count > 0, nameof(_firePoints), "needs a muzzle, or the colt never fires.");

    private void OnAttack()
    {
        if (IsShootPossible)
            _shootingProcess = Run(Shooting());
    }

    private void OnAmmoEmpty() => Run(DelayedAttackOver());

    private IEnumerator<Wait> Shooting()
    {
        var colt = Model.ColtData.Colt;
        Model.CallAttackAnimationPlayEvent();

        foreach (var muzzle in _firePoints)
        {
            _bullets.Load(colt.BulletType, muzzle, Model.Damage)?.Fire();
            Model.CallAttackedEvent();
            yield return Wait.Seconds(colt.DelayPerMuzzle);
        }

        // Still part of the routine, so it holds back the next salvo. With 4 muzzles, 0.1 s per
        // muzzle and 0.5 s here, salvos start at least 0.9 s apart.
        yield return Wait.Seconds(colt.DelayPerShooting);
    }

    private IEnumerator<Wait> DelayedAttackOver()
    {
        yield return Wait.Seconds(Model.ColtData.Colt.AttackOverDelay);
        Model.CallDelayedAttackOverEvent();
    }
}
