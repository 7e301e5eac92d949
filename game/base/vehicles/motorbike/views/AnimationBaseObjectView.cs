/*
 * Plays a short punch on the transform whenever the model reports damage.
 */
namespace Game.Entity;

/// <summary>Shakes the vehicle at every blow.</summary>
public sealed class AnimationBaseObjectView : MotorbikeView
{
    private Tween _punchSeq;

    public override void OnSubscribeEvents() => Model.OnDamaged += OnDamaged;

    public override void OnUnsubscribeEvents() => Model.OnDamaged -= OnDamaged;

    private void OnDamaged()
    {
        // Ends the running punch first, so that quick blows don't start from a shifted pose and
        // add up.
        _punchSeq.Complete();
        _punchSeq = Transform.PunchByBlow();
    }
}
