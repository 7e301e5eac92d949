using System.Numerics;

namespace Engine;

/// <summary>The vector and rotation rules that game code relies on.</summary>
public static class Maths
{
    /// <summary>The unit vector, or zero for a vector too short to have a direction.</summary>
    public static Vector3 Direction(this Vector3 vector)
    {
        var length = vector.Length();
        return length <= 1e-5f ? Vector3.Zero : vector / length;
    }

    public static Vector2 Direction(this Vector2 vector)
    {
        var length = vector.Length();
        return length <= 1e-5f ? Vector2.Zero : vector / length;
    }

    public static bool IsNear(this Vector3 one, Vector3 other) => Vector3.DistanceSquared(one, other) < 1e-10f;

    /// <summary>The vector without its height.</summary>
    public static Vector3 Flat(this Vector3 vector) => vector with { Y = 0 };

    /// <summary>Faces along a direction, upright; no turn at all for a zero direction.</summary>
    public static Quaternion LookRotation(Vector3 direction)
    {
        var forward = direction.Direction();

        if (forward == Vector3.Zero)
            return Quaternion.Identity;

        var yaw = MathF.Atan2(forward.X, forward.Z);
        var pitch = -MathF.Asin(Math.Clamp(forward.Y, -1, 1));
        return Quaternion.CreateFromYawPitchRoll(yaw, pitch, 0);
    }

    /// <summary>Blends by the shorter way; the factor is clamped to 0..1.</summary>
    public static Quaternion Blend(Quaternion from, Quaternion to, float factor) =>
        Quaternion.Lerp(from, to, Math.Clamp(factor, 0, 1));

    /// <summary>Turns towards a goal by at most so many degrees.</summary>
    public static Quaternion RotateTowards(Quaternion from, Quaternion to, float maxDegrees)
    {
        var degrees = AngleBetween(from, to);
        return degrees <= maxDegrees ? to : Quaternion.Slerp(from, to, maxDegrees / degrees);
    }

    public static float AngleBetween(Quaternion one, Quaternion other) =>
        2 * MathF.Acos(Math.Min(MathF.Abs(Quaternion.Dot(one, other)), 1)) * Angles.ToDegrees;

    public static float AngleBetween(Vector3 one, Vector3 other)
    {
        var lengths = MathF.Sqrt(one.LengthSquared() * other.LengthSquared());
        return lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(one, other) / lengths, -1, 1)) * Angles.ToDegrees;
    }

    public static float MoveTowards(float from, float to, float maxStep) =>
        MathF.Abs(to - from) <= maxStep ? to : from + MathF.CopySign(maxStep, to - from);

    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float maxStep)
    {
        var way = to - from;
        var distance = way.Length();
        return distance <= maxStep || distance == 0 ? to : from + (way / distance * maxStep);
    }

    public static float Lerp(float from, float to, float factor) => from + ((to - from) * Math.Clamp(factor, 0, 1));

    /// <summary>To the nearest whole number, halves to even.</summary>
    public static int Round(float value) => (int)MathF.Round(value, MidpointRounding.ToEven);
}
