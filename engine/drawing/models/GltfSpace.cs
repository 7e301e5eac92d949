using System.Numerics;

namespace Engine;

/// <summary>Model files are right-handed, the world is left-handed: x changes its sign, here and nowhere else.</summary>
internal static class GltfSpace
{
    private static readonly Matrix4x4 Mirror = Matrix4x4.CreateScale(-1, 1, 1);

    public static Vector3 ToWorld(Vector3 vector) => vector with { X = -vector.X };

    public static Quaternion ToWorld(Quaternion rotation) => new(rotation.X, -rotation.Y, -rotation.Z, rotation.W);

    public static Matrix4x4 ToWorld(Matrix4x4 matrix) => Mirror * matrix * Mirror;
}
