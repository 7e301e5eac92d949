/*
 * Swings the top in an endless tween from the start of an attack, and swaps that for a single move
 * back to the initial height when the attack is over.
 */
namespace Game.Entity;

/// <summary>Lets the coil's top bob while it works.</summary>
public sealed class TweensDPSView : DPSTurretView
{
    [Authored] private readonly Transform _top = null!;

    /// <summary>The local height to which the top rises, in metres.</summary>
    [Authored] private readonly float _motionOffset;
    [Authored] private readonly float _motionDuration = 0.3f;
    [Authored] private readonly Ease _motionCurve = Ease.InOutSine;

    private float _defaultY;
    private Tween _motion;

    /// <summary>
    /// Has to be read before a tween moves the top, because each return ends at this height.
    /// </summary>
    public override void OnInitializing() => _defaultY = _top.LocalPosition.Y;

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
    /// The swing runs between the offset and the height at which the top stands now, which is
    /// part-way if the last return was still under way.
    /// </summary>
    private void OnAttackStart() => MoveTo(_motionOffset).Loops(-1, LoopKind.Yoyo);

    private void OnAttackOver() => MoveTo(_defaultY);

    private Tween MoveTo(float height)
    {
        // The endless swing never finishes by itself and would go on driving the same height
        // against the new tween.
        _motion.Kill();
        return _motion = _top.TweenLocalY(height, _motionDuration).Ease(_motionCurve);
    }
}
