namespace Game.Entity;

public static class BlowTweens
{
    /// <summary>Knocks and tilts something that has been struck, and lets it swing back.</summary>
    public static Tween PunchByBlow(this Transform struck)
    {
        var settings = GameConfig.Instance.LootableObject.Tween;

        return struck.Object.World.Tweens.Sequence()
            .Append(struck.PunchPosition(settings.HitPunchDirection * settings.HitPunchForce, settings.HitDuration).Ease(settings.HitCurve))
            .Join(struck.PunchRotation(settings.HitRotationDirection * settings.HitRotationForce, settings.HitDuration).Ease(settings.HitCurve));
    }
}
