namespace Game.Entity;

/// <summary>How pay zones and upgrade pads come and go: they keep their height, and move in real time.</summary>
internal static class GroundMarkTweens
{
    public static readonly Vector3 Folded = Vector3.UnitY;

    private static BuyingZoneConfig Settings => GameConfig.Instance.Buying.BuyingZone;

    extension(Transform mark)
    {
        public Tween Unfold() => mark.TweenScale(Vector3.One, Settings.AppearDuration).Ease(Settings.AppearCurve).Real();

        public Tween Fold() => mark.TweenScale(Folded, Settings.DisappearDuration).Ease(Settings.DisappearCurve).Real();

        public Tween Pulse() => mark.TweenScale(Settings.PulseCoef, Settings.PulseDuration).Ease(Settings.PulseCurve).Loops(2, LoopKind.Yoyo).Real();
    }
}
