/*
 * Turns the enemy in two ways that share only the model's target. OnTargetRotate starts one timed
 * turn, which ends early when the attack is over. The attack on a character instead runs a routine
 * that corrects the rotation each frame, because he keeps moving. Death ends both.
 */
namespace Game.Entity;

/// <summary>Turns the enemy to what it strikes at.</summary>
public sealed class RotationEnemyView : GeneralEnemyView
{
    private Tween _lookAt;
    private Routine? _dynamicRotation;

    public override void OnSubscribeEvents()
    {
        Model.OnTargetRotate += OnTargetRotate;
        Model.OnTargetAttackOver += KillLookAtTween;
        Model.OnCharacterAttackStart += OnCharacterFollowStart;
        Model.OnCharacterAttackStop += OnCharacterFollowStop;
        Model.OnDead += OnDead;
    }

    private void OnTargetRotate()
    {
        KillLookAtTween();

        if (!Model.Target.IsAlive())
            return;

        var settings = GameConfig.Instance.Enemy.Motion;
        // Aims at the enemy's own height, so it doesn't tilt: standing at Y 0 before a target at Y
        // 2, it looks at Y 0.
        var aim = Model.Target.GetPosition() with { Y = Transform.Position.Y };
        _lookAt = Transform.TweenLookAt(aim, settings.TargetRotationDuration).Ease(settings.TargetRotationCurve).TiedTo(Object);
    }

    private void KillLookAtTween() => _lookAt.Kill();

    private void OnCharacterFollowStart()
    {
        // Without this, a second start would leave two routines turning the same body, and only
        // the newer could be stopped.
        Stop(_dynamicRotation);
        _dynamicRotation = Run(DynamicTargetRotation());
    }

    private void OnCharacterFollowStop() => Stop(_dynamicRotation);

    private IEnumerator<Wait> DynamicTargetRotation()
    {
        while (true)
        {
            // Waits before the check, so that a pass cut short by a dead target still gives up the
            // frame instead of looping for ever.
            yield return Wait.EndOfFrame;

            if (!Model.Target.IsAlive())
                continue;

            var towards = (Model.Target.GetPosition() - Transform.Position).Flat();

            // A target straight above or below leaves no flat direction to look in, so the
            // rotation stays as it is.
            if (!towards.IsNear(Vector3.Zero))
                Transform.Rotation = Maths.Blend(Transform.Rotation, Maths.LookRotation(towards), Model.EnemyData.RotationSpeed * World.Time.Delta);
        }
    }

    private void OnDead()
    {
        KillLookAtTween();
        Stop(_dynamicRotation);
    }
}
