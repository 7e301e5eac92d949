/*
 * Animates the motorbike from its motion events with two tweens and a routine. One tween changes
 * _wheelRotationSpeed, which the TurnWheels routine reads each frame, and the other tilts _main.
 * Starting replaces both tweens and the routine, while stopping lets the wheels run down before
 * the routine ends.
 */
namespace Game.Entity;

/// <summary>Turns the wheels, and lifts the front when it sets off.</summary>
public sealed class TweensMotorbikeView : MotorbikeView
{
    [Authored] private readonly Transform _main = null!;
    [Authored] private readonly List<Transform> _wheels = [];

    private float _wheelRotationSpeed;
    private Tween _wheelsSpeedTween;
    private Tween _mainAngleTween;
    private Routine? _wheelsMotion;

    private static TweensMotorbikeBlock Settings => GameConfig.Instance.Motorbike.Tweens;

    public override void OnSubscribeEvents()
    {
        Model.OnMotionStart += OnMotionStart;
        Model.OnMotionStop += OnMotionStop;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnMotionStart -= OnMotionStart;
        Model.OnMotionStop -= OnMotionStop;
    }

    private void OnMotionStart()
    {
        var settings = Settings;
        ChangeWheelSpeed(settings.WheelMotionSpeed);
        // A routine may still run from the last ride, and two at once would turn the wheels twice
        // per frame.
        Stop(_wheelsMotion);
        _wheelsMotion = Run(TurnWheels());

        _mainAngleTween.Kill();
        _mainAngleTween = _main.TweenLocalAngles(new Vector3(settings.MainStartAngle, 0, 0), settings.MainStartDuration).Ease(settings.MainStartCurve);
    }

    private void OnMotionStop()
    {
        var settings = Settings;
        // The routine must outlive the slowdown, or the wheels would stop dead. The lambda reads
        // the field when it runs, so a new start has to kill this tween first.
        ChangeWheelSpeed(0).OnDone(() => Stop(_wheelsMotion));

        _mainAngleTween.Kill();
        _mainAngleTween = _main.TweenLocalAngles(Vector3.Zero, settings.MainStopDuration).Ease(settings.MainStopCurve).After(settings.MainStopDelay);
    }

    private Tween ChangeWheelSpeed(float speed)
    {
        _wheelsSpeedTween.Kill();
        return _wheelsSpeedTween = World.Tweens.Value(
            this, static view => view._wheelRotationSpeed, static (view, value) => view._wheelRotationSpeed = value, speed, Settings.ModifyWheelDuration)
            .Ease(Settings.ModifyWheelCurve);
    }

    private IEnumerator<Wait> TurnWheels()
    {
        while (true)
        {
            yield return Wait.EndOfFrame;
            // Scaled by the frame time: a speed of 360 and a frame of 0.02 s turn the wheel by 7.2
            // about its own x axis.
            var turn = Angles.ToRotation(new Vector3(_wheelRotationSpeed * World.Time.Delta, 0, 0));

            foreach (var wheel in _wheels)
                wheel.LocalRotation *= turn;
        }
    }
}
