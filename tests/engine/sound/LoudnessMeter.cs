/*
 * Measures the loudness of interleaved stereo samples: Lufs sends each ear through the Head and
 * LowCut filters, adds up the squares and turns the mean into decibels.
 */
using Engine;

namespace Tests.Sound;

/// <summary>Loudness as ITU-R BS.1770 defines it, without gates: the power of both ears behind two filters.</summary>
public static class LoudnessMeter
{
    public static double Lufs(float[] ears)
    {
        var power = 0d;

        for (var ear = 0; ear < 2; ear++)
        {
            // Filters remember past samples, so each ear needs fresh ones.
            var (head, lowCut) = (Head(), LowCut());

            for (var i = ear; i < ears.Length; i += 2)
                power += Math.Pow(lowCut.Pass(head.Pass(ears[i])), 2);
        }

        // Dividing by the samples per ear adds both ears' mean powers. Silence gives negative
        // infinity, an empty array NaN.
        return -0.691 + 10 * Math.Log10(power / (ears.Length / 2));
    }

    private static Filter Head()
    {
        const double Q = 0.7071752369554196;
        var k = Math.Tan(Math.PI * 1681.974450955533 / AudioClip.Rate);
        var high = Math.Pow(10, 3.999843853973347 / 20);
        var band = Math.Pow(high, 0.4996667741545416);
        return new Filter(high + band * k / Q + k * k, 2 * (k * k - high), high - band * k / Q + k * k, k, Q);
    }

    private static Filter LowCut()
    {
        const double Q = 0.5003270373238773;
        var k = Math.Tan(Math.PI * 38.13547087602444 / AudioClip.Rate);
        var whole = 1 + k / Q + k * k;
        // Weights of 1, -2, 1 sum to zero, so a constant offset vanishes.
        return new Filter(whole, -2 * whole, whole, k, Q);
    }

    private sealed class Filter(double b0, double b1, double b2, double k, double q)
    {
        private readonly double _whole = 1 + k / q + k * k;
        private double _once;
        private double _twice;

        public double Pass(double x)
        {
            var y = (b0 * x + _once) / _whole;
            // Has to read _twice before the next line replaces it.
            _once = b1 * x - 2 * (k * k - 1) * y + _twice;
            _twice = b2 * x - (1 - k / q + k * k) * y;
            return y;
        }
    }
}
