using System.Numerics;

namespace Engine;

/// <summary>Pitch (x), yaw (y) and roll (z) in degrees: roll turns first, yaw last.</summary>
public static class Angles
{
    public const float ToRadians = MathF.PI / 180;
    public const float ToDegrees = 180 / MathF.PI;

    public static Quaternion ToRotation(Vector3 angles) =>
        Quaternion.CreateFromYawPitchRoll(angles.Y * ToRadians, angles.X * ToRadians, angles.Z * ToRadians);

    public static Quaternion Yaw(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, degrees * ToRadians);

    /// <summary>The angles of a rotation, each from 0 to below 360, with a pitch that points at most straight up or down.</summary>
    public static Vector3 FromRotation(Quaternion q)
    {
        var sinPitch = Math.Clamp(2 * ((q.W * q.X) - (q.Y * q.Z)), -1, 1);

        // Looking straight up or down, yaw and roll turn about the same axis: give it all to the yaw.
        if (MathF.Abs(sinPitch) > 0.99999f)
            return Wrap(new Vector3(MathF.CopySign(90, sinPitch), 2 * MathF.Atan2(q.Y, q.W) * ToDegrees, 0));

        var yaw = MathF.Atan2(2 * ((q.W * q.Y) + (q.X * q.Z)), 1 - (2 * ((q.X * q.X) + (q.Y * q.Y))));
        var roll = MathF.Atan2(2 * ((q.W * q.Z) + (q.X * q.Y)), 1 - (2 * ((q.X * q.X) + (q.Z * q.Z))));
        return Wrap(new Vector3(MathF.Asin(sinPitch), yaw, roll) * ToDegrees);
    }

    public static Vector3 Wrap(Vector3 angles) => new(Wrap(angles.X), Wrap(angles.Y), Wrap(angles.Z));

    public static float Wrap(float degrees)
    {
        var wrapped = degrees % 360;
        return wrapped < 0 ? (wrapped + 360) % 360 : wrapped;
    }

    /// <summary>The shorter way from one heading to another, from -180 to 180.</summary>
    public static float Difference(float from, float to)
    {
        var difference = Wrap(to - from);
        return difference > 180 ? difference - 360 : difference;
    }
}
