/*
 * Punches the vehicle's position and rotation together whenever the model reports damage, with
 * strength, length and curve taken from the tween settings of lootable objects.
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
        var settings = GameConfig.Instance.LootableObject.Tween;
        // Ends the running punch first, so that quick blows don't pile up and push the vehicle off
        // its place.
        _punchSeq.Complete();
        _punchSeq = World.Tweens.Sequence()
            .Append(Transform.PunchPosition(settings.HitPunchDirection * settings.HitPunchForce, settings.HitDuration).Ease(settings.HitCurve))
            .Join(Transform.PunchRotation(settings.HitRotationDirection * settings.HitRotationForce, settings.HitDuration).Ease(settings.HitCurve));
    }
}
