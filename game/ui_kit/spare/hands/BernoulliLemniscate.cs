namespace Brimvale.UI;

public static class BernoulliLemniscate
{
    /// <summary>63 points once round a lying figure of eight, from its right end.</summary>
    public static List<Vector2> GeneratePoint(Vector2 center, float distanceFromFocusToCenter)
    {
        var halfWidth = distanceFromFocusToCenter * MathF.Sqrt(2);
        var points = new List<Vector2>();

        for (var t = 0f; t < 6.21f; t += 0.1f)
        {
            var (sin, cos) = MathF.SinCos(t);
            points.Add(center + (new Vector2(cos, sin * cos) * halfWidth / (1 + (sin * sin))));
        }

        return points;
    }
}
