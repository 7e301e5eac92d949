/*
 * Holds a machine gun's fire for the first second of aiming, then moves the pause between shots
 * along a curve. OnAimStart stores the moment and OnShoot measures from it, so each new aim spins
 * up afresh.
 */
namespace Game.Entity.Guns;

/// <summary>Has to spin up before it fires, and gets faster with every shot.</summary>
public sealed class MachineGunBehaviourView(WeaponModel model, MachineGunInspector inspector, IReadOnlyList<Gun> guns, IPerkBonusProvider perkBonusProvider)
    : BehaviourWeaponView(model, inspector, guns, perkBonusProvider)
{
    private const float _startFireDuration = 1;

    private readonly Gun _gun = guns[0];
    private double _aimStartedAt;

    protected override void OnSubscribeEvents()
    {
        base.OnSubscribeEvents();
        Model.OnAimStart += OnAimStart;
    }

    protected override void OnUnsubscribeEvents()
    {
        base.OnUnsubscribeEvents();
        Model.OnAimStart -= OnAimStart;
    }

    protected override void OnShoot(Aim aim)
    {
        // Aiming for 0.4 seconds gives -0.6, so nothing is fired and no pause is set; aiming for 2
        // seconds gives 1 second of firing.
        var firing = (float)(_gun.World.Time.Now - _aimStartedAt) - _startFireDuration;

        if (firing < 0)
            return;

        FireNext(aim, CalculateDamage());
        // With a transition time of 4 seconds, 1 second of firing reads the curve at 0.25.
        var spinUp = (float)inspector.TransitionCurve.At(firing / inspector.FireTransitionTime);
        Model.ShootUnpossible(CalculateFrequency(Maths.Lerp(inspector.StartFireDelay, inspector.TargetFireDelay, spinUp)));
    }

    /// <summary>
    /// The pitch goes back to 1 because AudioWeaponView leaves a random one on the same audio
    /// source.
    /// </summary>
    private void OnAimStart()
    {
        _aimStartedAt = _gun.World.Time.Now;
        (_gun.Audio.Clip, _gun.Audio.Pitch) = (inspector.ShootingStartClip, 1);
        _gun.Audio.Play();
    }
}
