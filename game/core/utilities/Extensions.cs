namespace Game;

/// <summary>What the engine doesn't offer itself.</summary>
public static class Extensions
{
    /// <summary>Carries a value from one range over to another, and never out of it.</summary>
    public static float Remap(this float value, float oldMin, float oldMax, float newMin, float newMax) =>
        Maths.Lerp(newMin, newMax, oldMin == oldMax ? 0 : (value - oldMin) / (oldMax - oldMin));

    public static void DestroyAllChild(this Transform transform)
    {
        foreach (var child in transform.Children)
            child.Object.Destroy();
    }
}
