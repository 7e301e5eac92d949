namespace Game.UI;

/// <summary>The pieces that the flights of an icon are made of.</summary>
internal sealed class IconMotions(UiRect icon)
{
    private static ResourcesConfig Settings => GameConfig.Instance.UI.Resources;

    private RandomSource Random => icon.Object.World.Random;

    /// <summary>A way that bulges upwards, the quicker the shorter.</summary>
    public Tween Bow(Vector3 start, Vector3 target, float secondsPerUnit)
    {
        var settings = Settings;
        var middle = ((start + target) / 2) + new Vector3(0, Random.Range(settings.MotionOffset.X, settings.MotionOffset.Y), 0);
        var length = Vector3.Distance(start, middle) + Vector3.Distance(middle, target);
        var seconds = Math.Clamp(secondsPerUnit * length, settings.MotionDurationRange.X, settings.MotionDurationRange.Y);
        return icon.TweenLocalPath([middle, target], seconds).Ease(settings.MotionCurve);
    }

    public Tween LandingPop() => icon.TweenScale(Settings.ScaleValue, Settings.ScaleDuration).Ease(Settings.ScaleCurve);

    /// <summary>To a place of the canvas.</summary>
    public Tween Leg(Vector3 target) =>
        icon.TweenAnchored(new Vector2(target.X, target.Y), Settings.RoundSpawnMotionDuration).Ease(Settings.MotionCurve);

    /// <summary>To a place of the screen.</summary>
    public Tween WorldLeg(Vector3 target) => icon.TweenPosition(target, Settings.RoundSpawnMotionDuration).Ease(Settings.MotionCurve);

    /// <summary>Jumps out of a place of the canvas.</summary>
    public Sequence BurstFrom(Vector3 start)
    {
        icon.AnchoredPosition = new Vector2(start.X, start.Y);
        return BurstTo(start + Scatter());
    }

    public Sequence BurstTo(Vector3 place) => Burst(icon.TweenAnchored(new Vector2(place.X, place.Y), Settings.RoundSpawnRadiusDuration));

    /// <summary>Jumps out of a place of the screen.</summary>
    public Sequence WorldBurstFrom(Vector3 start)
    {
        icon.Position = start;
        return Burst(icon.TweenPosition(start + Scatter(), Settings.RoundSpawnRadiusDuration));
    }

    public Vector3 Scatter()
    {
        var radius = Settings.RoundSpawnRadius;
        return new Vector3(Random.Range(-radius, radius), Random.Range(-radius, radius), 0);
    }

    private Sequence Burst(Tween motion)
    {
        var settings = Settings;
        return icon.Object.World.Tweens.Sequence()
            .Append(motion.Ease(settings.RoundSpawnRadiusCurve))
            .Join(icon.TweenScale(settings.RoundSpawnToScale, settings.RoundSpawnRadiusDuration, settings.RoundSpawnFromScale).Ease(settings.RoundSpawnRadiusCurve));
    }
}
