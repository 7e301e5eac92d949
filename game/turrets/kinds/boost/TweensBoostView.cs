/*
 * Animates the station once the model raises OnTweenProcess, which ProcessBoostState does on
 * entry. One endless tween turns the center and one per side moves it up and down. The list holds
 * the running tweens so that the next start can end them.
 */
namespace Game.Entity;

/// <summary>Spins the station's sign and lets its pistons bob out of phase, for good. Times are seconds, heights local metres.</summary>
public sealed class TweensBoostView : BoostTurretView
{
    [Authored] private readonly Transform _center = null!;
    [Authored] private readonly float _centerRotationDuration = 4;
    [Authored] private readonly Ease _centerRotationCurve = Ease.Linear;

    [Authored] private readonly List<Transform> _sides = [];
    [Authored] private readonly float _motionSidesYOffset;
    [Authored] private readonly float _motionSidesDuration = 0.4f;
    [Authored] private readonly float _motionSidesDelay = 0.2f;
    [Authored] private readonly Ease _motionSidesCurve = Ease.InOutSine;

    private readonly List<Tween> _processTweens = [];

    public override void OnSubscribeEvents() => Model.OnTweenProcess += OnTweenProcess;

    public override void OnUnsubscribeEvents() => Model.OnTweenProcess -= OnTweenProcess;

    private void OnTweenProcess()
    {
        // A repeated event must end the old tweens first, or two sets would drive the same
        // transforms.
        _processTweens.ForEach(static tween => tween.Kill());
        _processTweens.Clear();

        // Each loop adds a full turn of 360 degrees to the last, 4 seconds by default.
        _processTweens.Add(_center.TweenLocalAngles(new Vector3(0, 360, 0), _centerRotationDuration, Turning.AddLocal)
            .Ease(_centerRotationCurve)
            .Loops(-1, LoopKind.Incremental));

        foreach (var (index, side) in _sides.Index())
        {
            // The delay grows with the index: at the default 0.2, the first three sides start
            // after 0, 0.2 and 0.4 seconds. Yoyo then runs each move back again.
            _processTweens.Add(side.TweenLocalY(_motionSidesYOffset, _motionSidesDuration)
                .Ease(_motionSidesCurve)
                .After(_motionSidesDelay * index)
                .Loops(-1, LoopKind.Yoyo));
        }
    }
}
