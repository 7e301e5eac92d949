using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>Turn, place and size of a bone in its parent's space. Exactly eight floats, so that one instruction blends it whole.</summary>
[StructLayout(LayoutKind.Sequential)]
public record struct BonePose(Quaternion Rotation, Vector3 Position, float Scale)
{
    public static BonePose None => new(Quaternion.Identity, Vector3.Zero, 1);

    public static BonePose From(Bone bone) => new(bone.Rotation, bone.Position, bone.Scale.X);

    public readonly Matrix4x4 ToMatrix()
    {
        // Blended rotations are a little short; dividing by the squared length saves the square root.
        var (x, y, z, w) = (Rotation.X, Rotation.Y, Rotation.Z, Rotation.W);
        var two = 2 / Rotation.LengthSquared();
        var (xx, yy, zz) = (x * x * two, y * y * two, z * z * two);
        var (xy, xz, yz) = (x * y * two, x * z * two, y * z * two);
        var (wx, wy, wz) = (w * x * two, w * y * two, w * z * two);

        return new Matrix4x4(
            (1 - (yy + zz)) * Scale, (xy + wz) * Scale, (xz - wy) * Scale, 0,
            (xy - wz) * Scale, (1 - (xx + zz)) * Scale, (yz + wx) * Scale, 0,
            (xz + wy) * Scale, (yz - wx) * Scale, (1 - (xx + yy)) * Scale, 0,
            Position.X, Position.Y, Position.Z, 1);
    }

    /// <summary>Adds a share of a moment between two key frames to each bone. The shares of one pose add up to 1.</summary>
    internal static void Add(Span<BonePose> sum, ReadOnlySpan<BonePose> from, ReadOnlySpan<BonePose> to, float between, float share)
    {
        for (var i = 0; i < sum.Length; i++)
        {
            var start = Load(in from[i]);
            var moment = (start + ((Load(in to[i]) - start) * between)) * share;
            Store(ref sum[i], Load(in sum[i]) + Align(moment, in sum[i]));
        }
    }

    /// <summary>Moves each bone towards another pose, as far as the bone's own share says.</summary>
    internal static void Blend(Span<BonePose> poses, ReadOnlySpan<BonePose> others, ReadOnlySpan<float> mask, float share)
    {
        for (var i = 0; i < poses.Length; i++)
        {
            if (mask[i] == 0)
                continue;

            var pose = Load(in poses[i]);
            Store(ref poses[i], pose + ((Align(Load(in others[i]), in poses[i]) - pose) * (mask[i] * share)));
        }
    }

    // A rotation and its negative are the same turn; take the one on the near side, or the blend goes the long way round.
    private static Vector256<float> Align(Vector256<float> pose, in BonePose near)
    {
        var isFar = Vector128.Dot(pose.GetLower(), Load(in near).GetLower()) < 0;
        return isFar ? Vector256.Create(-pose.GetLower(), pose.GetUpper()) : pose;
    }

    private static Vector256<float> Load(in BonePose pose) => Unsafe.As<BonePose, Vector256<float>>(ref Unsafe.AsRef(in pose));

    private static void Store(ref BonePose pose, Vector256<float> value) => Unsafe.As<BonePose, Vector256<float>>(ref pose) = value;
}
