/*
 * Maps the share of time gone by to the share of the way covered. Only the In shapes have
 * formulas; At settles both ends, then sends Out and InOut through helpers that mirror the
 * matching In shape.
 */
namespace Engine;

public static class Eases
{
    /// <summary>How far along the way a tween is at a moment from 0 to 1. Exactly 0 at 0, and 1 at 1.</summary>
    public static double At(this Ease ease, double time) => time switch
    {
        <= 0 => 0,
        >= 1 => 1,
        _ => ease switch
        {
            Ease.OutQuad => Out(Ease.InQuad, time),
            Ease.InOutQuad => InOut(Ease.InQuad, time),
            Ease.OutSine => Out(Ease.InSine, time),
            Ease.InOutSine => InOut(Ease.InSine, time),
            Ease.OutCubic => Out(Ease.InCubic, time),
            Ease.InOutCubic => InOut(Ease.InCubic, time),
            Ease.OutQuart => Out(Ease.InQuart, time),
            Ease.InOutQuart => InOut(Ease.InQuart, time),
            Ease.OutQuint => Out(Ease.InQuint, time),
            Ease.InOutQuint => InOut(Ease.InQuint, time),
            Ease.OutCircular => Out(Ease.InCircular, time),
            Ease.InOutCircular => InOut(Ease.InCircular, time),
            Ease.OutBack => Out(Ease.InBack, time),
            Ease.InOutBack => InOut(Ease.InBack, time),
            Ease.OutBounce => Out(Ease.InBounce, time),
            Ease.InOutBounce => InOut(Ease.InBounce, time),
            Ease.OutElastic => Out(Ease.InElastic, time),
            Ease.InOutElastic => InOut(Ease.InElastic, time),
            _ => In(ease, time),
        },
    };

    /// <summary>
    /// Linear, like a value without a case, gives time itself. InElastic would start near -0.0005
    /// instead of 0, so At must settle the ends first.
    /// </summary>
    private static double In(Ease ease, double time) => ease switch
    {
        Ease.InQuad => time * time,
        Ease.InCubic => time * time * time,
        Ease.InQuart => time * time * time * time,
        Ease.InQuint => time * time * time * time * time,
        Ease.InSine => 1 - Math.Cos(time * Math.PI / 2),
        Ease.InCircular => 1 - Math.Sqrt(1 - (time * time)),
        Ease.InBack => time * time * ((2.7 * time) - 1.7),
        Ease.InBounce => 1 - Drop(1 - time),
        Ease.InElastic => Math.Pow(2, 10 * (time - 1)) * Math.Cos((time - 1) * 2 * Math.PI / 0.3),
        _ => time,
    };

    /// <summary>
    /// In turned half round: OutQuad at 0.25 is 1 - 0.75 * 0.75 = 0.4375.
    /// </summary>
    private static double Out(Ease ease, double time) => 1 - In(ease, 1 - time);

    /// <summary>
    /// In at half size, then its mirror image; they meet at 0.5. InOutQuad gives 0.125 at 0.25 and
    /// 0.875 at 0.75.
    /// </summary>
    private static double InOut(Ease ease, double time) =>
        time < 0.5 ? In(ease, time * 2) / 2 : 1 - (In(ease, 2 - (time * 2)) / 2);

    /// <summary>A ball falls, then springs up three times, each time half as long and so a quarter as high.</summary>
    private static double Drop(double time)
    {
        // The fall takes one unit of time, the springs 1, 1/2 and 1/4.
        time *= 2.75;

        if (time < 1)
            return time * time;

        var (landed, half) = (1.0, 0.5);

        // Finds the present spring: 0.8 has become 2.2, past the first spring's end at 2, so
        // landed is 2 and half 0.25. The limit on half stops rounding from adding a fourth.
        while (time > landed + (2 * half) && half > 0.125)
        {
            landed += 2 * half;
            half /= 2;
        }

        // For 2.2 this is -0.05, and the height 1 - 0.0625 + 0.0025 = 0.94.
        var fromTop = time - landed - half;
        return 1 - (half * half) + (fromTop * fromTop);
    }
}
