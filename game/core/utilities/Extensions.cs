namespace Game;

/// <summary>What the engine doesn't offer itself.</summary>
public static class Extensions
{
    /// <summary>Carries a value from one range over to another, and never out of it.</summary>
    public static float Remap(this float value, float oldMin, float oldMax, float newMin, float newMax) =>
        Maths.Lerp(newMin, newMax, oldMin == oldMax ? 0 : (value - oldMin) / (oldMax - oldMin));

    public static Vector3 WithY(this Vector3 vector, float y) => vector with { Y = y };

    public static Color WithAlpha(this Color color, float alpha) => color with { A = alpha };

    public static Vector2Serializable ToVector2Serializable(this Vector2 vector) => new() { x = vector.X, y = vector.Y };

    public static Vector3Serializable ToVector3Serializable(this Vector3 vector) => new() { x = vector.X, y = vector.Y, z = vector.Z };

    public static QuaternionSerializable ToQuaternionSerializable(this Quaternion turn) => new() { x = turn.X, y = turn.Y, z = turn.Z, w = turn.W };

    public static ColorSerializable ToColorSerializable(this Color color) => new() { r = color.R, g = color.G, b = color.B, a = color.A };

    /// <summary>Puts it exactly at a new parent, turned like it.</summary>
    public static void SetToParent(this Transform transform, Transform parent)
    {
        transform.SetParent(parent);
        (transform.LocalPosition, transform.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }

    /// <summary>Starts all routines at once, and returns one that ends with the last of them.</summary>
    public static Routine WaitAll(this Component owner, params IEnumerator<Wait>[] routines)
    {
        return owner.Run(WaitFor([.. routines.Select(owner.Run)]));

        static IEnumerator<Wait> WaitFor(IOperation[] running)
        {
            yield return Wait.For(running);
        }
    }

    public static void DestroyAllChild(this Transform transform)
    {
        foreach (var child in transform.Children)
            child.Object.Destroy();
    }
}
