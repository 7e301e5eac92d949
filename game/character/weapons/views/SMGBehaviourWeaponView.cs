/*
 * Fires all guns at each request and counts these volleys, to choose between the short pause and
 * the long one.
 */
namespace Game.Entity.Guns;

/// <summary>Fires bursts: quick shots, and then a longer pause. Two guns fire together.</summary>
public sealed class SMGBehaviourWeaponView(WeaponModel model, SMGWeaponInspector inspector, IReadOnlyList<Gun> guns, IPerkBonusProvider perkBonusProvider)
    : BehaviourWeaponView(model, inspector, guns, perkBonusProvider)
{
    private readonly int _gunsCount = guns.Count;
    private int _shootCounter;

    protected override void OnShoot(Aim aim)
    {
        var damage = CalculateDamage();
        // Tested before counting: with a capacity of 3, the volleys at counts 0, 1 and 2 get the
        // short pause, and the one at 3 gets the long pause.
        var isLast = _shootCounter >= inspector.BulletQueueCapacity;

        // FireNext moves on to the next gun each time, so this many calls use each gun once.
        for (var i = 0; i < _gunsCount; i++)
            FireNext(aim, damage);

        Model.ShootUnpossible(CalculateFrequency(isLast ? inspector.DelayPerBulletQueue : inspector.DelayPerBullet));
        _shootCounter = isLast ? 0 : _shootCounter + 1;
    }
}
