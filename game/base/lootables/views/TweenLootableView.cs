namespace Game.Entity;

/// <summary>Shakes the model at each blow, and sinks it into the ground after the last one.</summary>
public sealed class TweenLootableView : LootableView
{
    private Tween _punchSeq;

    private static LootableTweenBlock Settings => GameConfig.Instance.LootableObject.Tween;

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
        var settings = Settings;
        _punchSeq.Complete();
        _punchSeq = World.Tweens.Sequence()
            .Append(Transform.PunchPosition(settings.HitPunchDirection * settings.HitPunchForce, settings.HitDuration).Ease(settings.HitCurve))
            .Join(Transform.PunchRotation(settings.HitRotationDirection * settings.HitRotationForce, settings.HitDuration).Ease(settings.HitCurve));
    }

    private void Disappear()
    {
        var settings = Settings;
        Transform.TweenY(settings.DisappearYOffset, settings.DisappearDuration).Ease(settings.DisappearCurve).After(settings.HitDuration);
        Transform.TweenScale(settings.DisappearScale, settings.DisappearDuration).Ease(settings.DisappearCurve).After(settings.HitDuration);
    }
}
