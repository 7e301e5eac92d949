/*
 * Turns the events of the tile model into two independent tweens, one for the endless spin and one
 * for the swelling. Noticing and aiming differ only in the speed of the spin, bounce and hit only
 * in power, duration and curve. A new tween of either kind first ends the one before it, so there
 * is at most one of each.
 */
namespace Game.Entity;

/// <summary>Spins for ever, and swells when its enemy is aimed at or hit.</summary>
public sealed class AnimationEnemyTileView : EnemyTileView
{
    private Tween _rotateAround;
    private Tween _bounce;

    private static EnemyTileConfig Settings => GameConfig.Instance.Enemy.Tile;

    public override void OnSubscribeEvents()
    {
        Model.OnNoticeRotateAround += OnNoticeRotateAround;
        Model.OnTargetRotateAround += OnTargetRotateAround;
        Model.OnBounce += OnBounce;
        Model.OnHit += OnHit;
        Model.OnStopAnimations += OnStopAnimations;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnNoticeRotateAround -= OnNoticeRotateAround;
        Model.OnTargetRotateAround -= OnTargetRotateAround;
        Model.OnBounce -= OnBounce;
        Model.OnHit -= OnHit;
        Model.OnStopAnimations -= OnStopAnimations;
    }

    private void OnNoticeRotateAround() => Spin(Settings.NoticeRotationAroundDuration);

    private void OnTargetRotateAround() => Spin(Settings.TargetRotationAroundDuration);

    private void OnBounce() => Punch(Settings.BouncePower, Settings.BounceDuration, Settings.BounceCurve);

    private void OnHit() => Punch(Settings.HitPower, Settings.HitDuration, Settings.HitCurve);

    private void OnStopAnimations()
    {
        _rotateAround.Kill();
        // The swelling is completed rather than killed, so the tile isn't left at a size halfway
        // through the punch.
        _bounce.Complete();
    }

    private void Spin(float secondsPerHalfTurn)
    {
        _rotateAround.Kill();
        // Each loop adds another 180 degrees to where the last one ended, so the duration is that
        // of half a turn.
        _rotateAround = Transform.TweenLocalAngles(new Vector3(0, 180, 0), secondsPerHalfTurn, Turning.AddLocal)
            .Ease(Settings.RotationAroundCurve).Loops(-1, LoopKind.Incremental);
    }

    private void Punch(float power, float seconds, Ease curve)
    {
        // Finishing the old punch first lets the new one start from the resting size. Otherwise
        // quick hits would add up.
        _bounce.Complete();
        // The height stays as it is, since the tile swells only along the ground.
        _bounce = Transform.PunchScale(new Vector3(power, 0, power), seconds).Ease(curve);
    }
}
