/*
 * Drives the character's physics body from the model's movement events. A move event shifts the
 * body by one step through Move, which also remembers speed and direction. When the motion stops,
 * a tween brings that remembered speed down to 0 through the same Move, and FinishSliding then
 * reports the end to the model. A new start, shooting or being set elsewhere kills the slide.
 */
namespace Game.Entity;

/// <summary>Moves the body, and lets it slide to a stop.</summary>
public sealed class MotionCharacterView : CharacterView
{
    private const float ShortSlideSeconds = 0.1f;

    [Authored, FillsItself] private readonly Body _characterRb = null!;

    private float _currentSpeed;
    private Vector3 _slideDirection;
    private Tween _motionOver;
    /// <summary>
    /// Becomes true once a motion has lasted FullMotionDelay seconds, and decides whether the stop
    /// gets a long slide or the short one.
    /// </summary>
    private bool _isFullMotionStarted;
    private Routine? _fullMotionStartedDelay;
    private Action? _finishSliding;

    private static CharacterMotionConfig Motion => GameConfig.Instance.Character.Motion;

    public override void OnSubscribeEvents()
    {
        Model.OnStartMove += OnStartMove;
        Model.OnStopMove += OnStopMove;
        Model.OnMoveTo += OnMoveTo;
        Model.OnSetTo += OnSetTo;
        Model.OnStartShoot += StandStill;
        Model.OnStopShoot += StandStill;
        Model.OnMoveAccordingEnemy += OnMoveAccordingEnemy;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnStartMove -= OnStartMove;
        Model.OnStopMove -= OnStopMove;
        Model.OnMoveTo -= OnMoveTo;
        Model.OnSetTo -= OnSetTo;
        Model.OnStartShoot -= StandStill;
        Model.OnStopShoot -= StandStill;
        Model.OnMoveAccordingEnemy -= OnMoveAccordingEnemy;
    }

    /// <summary>
    /// The old delay has to be stopped before the flag is cleared, or the timer of an earlier short
    /// push could declare this motion full too soon.
    /// </summary>
    private void OnStartMove()
    {
        StandStill();
        Stop(_fullMotionStartedDelay);
        _isFullMotionStarted = false;
        _fullMotionStartedDelay = Run(FullMotion());
    }

    private IEnumerator<Wait> FullMotion()
    {
        yield return Wait.Seconds(Motion.FullMotionDelay);
        _isFullMotionStarted = true;
    }

    private void OnMoveTo(Vector3 direction, float pressForce, float velocityCoef) =>
        Move(direction, Motion.MotionSpeed * Motion.MotionCurve.At(velocityCoef));

    private void OnMoveAccordingEnemy(Vector3 direction, float pressForce, float velocityCoef)
    {
        if (Model.IsTargetCatched)
            Move(direction, Motion.ShootingMotionSpeed);
    }

    /// <summary>
    /// Steps from the body's present position: at speed 5, a unit direction and a step of 0.02 s,
    /// that is 0.1 m. The slide calls it too, so _currentSpeed falls along with the tween.
    /// </summary>
    private void Move(Vector3 direction, float speed)
    {
        _currentSpeed = speed;
        _slideDirection = direction;
        _characterRb.MoveTo(_characterRb.Position + (direction * (speed * Clock.Step)));
    }

    private void OnStopMove()
    {
        _motionOver.Kill();

        if (Model.IsObstacleAhead)
        {
            FinishSliding();
            return;
        }

        // With the physics steps, so that he slides as far at any frame rate.
        _motionOver = World.Tweens
            .Value(this, static view => view._currentSpeed, static (view, speed) => view.Slide(speed), 0, SlideSeconds())
            .Ease(Motion.MotionOverCurve)
            .In(TweenPhase.PhysicsStep)
            .OnDone(_finishSliding ??= FinishSliding);
    }

    /// <summary>
    /// A full motion slides by the share of top speed he still has: at 2 with a top speed of 4, the
    /// blending curve is read at 0.5 and scales the duration.
    /// </summary>
    private float SlideSeconds()
    {
        if (!_isFullMotionStarted)
            return ShortSlideSeconds;

        var motion = Motion;
        return motion.MotionOverDuration * motion.MotionOverBlendingCurve.At(_currentSpeed / (motion.MotionSpeed * motion.MotionCurve.At(1)));
    }

    private void Slide(float speed) => Move(_slideDirection, speed);

    /// <summary>
    /// Speed is zeroed before the event, so its handlers find him at rest.
    /// </summary>
    private void FinishSliding()
    {
        StandStill();
        Model.CallMotionOverEvent();
    }

    private void StandStill()
    {
        _motionOver.Kill();
        _currentSpeed = 0;
        _characterRb.Velocity = Vector3.Zero;
        _characterRb.AngularVelocity = Vector3.Zero;
    }

    private void OnSetTo(Vector3 position)
    {
        // A slide left running would carry him on from the new place.
        _motionOver.Kill();
        _characterRb.Transform.Position = position;
    }
}
