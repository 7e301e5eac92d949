/*
 * Animates the transform of its own object. Hits and failed hits share one punch, while the last
 * blow starts two parallel tweens that lower and scale the object.
 */
namespace Game.Entity;

/// <summary>Shakes the model at each blow, and sinks it into the ground after the last one.</summary>
public sealed class TweenLootableView : LootableView
{
    private Tween _punchSeq;

    public override void OnSubscribeEvents()
    {
        Model.OnHit += Punch;
        Model.OnFailHit += Punch;
        Model.OnHealthOver += Disappear;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnHit -= Punch;
        Model.OnFailHit -= Punch;
        Model.OnHealthOver -= Disappear;
    }

    private void Punch()
    {
        // Finishing the running punch first lets the next one start from the rest pose, so quick
        // blows do not add up their offsets.
        _punchSeq.Complete();
        _punchSeq = Transform.PunchByBlow();
    }

    private void Disappear()
    {
        var settings = GameConfig.Instance.LootableObject.Tween;
        // The last blow raises OnHit before OnHealthOver, so a punch has just begun; the delay
        // gives it time to play.
        Transform.TweenY(settings.DisappearYOffset, settings.DisappearDuration).Ease(settings.DisappearCurve).After(settings.HitDuration);
        Transform.TweenScale(settings.DisappearScale, settings.DisappearDuration).Ease(settings.DisappearCurve).After(settings.HitDuration);
    }
}
