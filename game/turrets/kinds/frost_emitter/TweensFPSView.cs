/*
 * Runs one set of tweens for the snowflake and the pipes, driven by the model's attack start and
 * attack over events. Both handlers go through Move, which replaces the running set with a new
 * one, so at most one motion acts on each transform.
 */
namespace Game.Entity;

/// <summary>Lets the emitter's snowflake rise and its pipes pump while it works. Times are seconds.</summary>
public sealed class TweensFPSView : FPSTurretView
{
    /// <summary>Rests at the local height 0.</summary>
    [Authored] private readonly Transform _up = null!;
    [Authored] private readonly float _upYOffset = 0.25f;
    [Authored] private readonly float _upMotionDuration = 0.5f;
    [Authored] private readonly Ease _upMotionCurve = Ease.InOutSine;

    [Authored] private readonly List<Transform> _pipes = [];
    [Authored] private readonly float _scalePipesOffset = 1.15f;
    [Authored] private readonly float _scalePipesDuration = 0.25f;
    [Authored] private readonly Ease _scalePipesCurve = Ease.InOutSine;

    private readonly List<Tween> _workTweens = [];

    public override void OnSubscribeEvents()
    {
        Model.OnAttackStart += OnAttackStart;
        Model.OnAttackOver += OnAttackOver;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAttackStart -= OnAttackStart;
        Model.OnAttackOver -= OnAttackOver;
    }

    /// <summary>
    /// With the default values the flake takes 0.5 s from 0 to 0.25 and as long back, while each
    /// pipe swells to 1.15 in 0.25 s. The count of -1 keeps this going until the next Move.
    /// </summary>
    private void OnAttackStart() => Move(_upYOffset, _scalePipesOffset, passes: -1);

    /// <summary>
    /// A single pass brings the parts to rest at height 0 and scale 1.
    /// </summary>
    private void OnAttackOver() => Move(0, 1, passes: 1);

    private void Move(float height, float scale, int passes)
    {
        // Kill the old tweens first, or the endless ones would go on fighting the new ones.
        _workTweens.ForEach(static tween => tween.Kill());
        _workTweens.Clear();
        _workTweens.Add(_up.TweenLocalY(height, _upMotionDuration).Ease(_upMotionCurve).Loops(passes, LoopKind.Yoyo));

        foreach (var pipe in _pipes)
            _workTweens.Add(pipe.TweenScale(scale, _scalePipesDuration).Ease(_scalePipesCurve).Loops(passes, LoopKind.Yoyo));
    }
}
