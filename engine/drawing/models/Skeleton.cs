using System.Numerics;

namespace Engine;

/// <summary>A bone in its rest pose, placed in its parent's space.</summary>
public sealed record Bone(string Name, int Parent, Vector3 Position, Quaternion Rotation, Vector3 Scale)
{
    public Matrix4x4 ToMatrix() =>
        Matrix4x4.CreateScale(Scale) * Matrix4x4.CreateFromQuaternion(Rotation) * Matrix4x4.CreateTranslation(Position);
}

/// <summary>
/// The bones of a model. Parents come before their children; a root has the parent -1.
/// Each vertex follows exactly one bone.
/// </summary>
public sealed class Skeleton
{
    private readonly Dictionary<string, int> _byName = [];

    public Skeleton(IReadOnlyList<Bone> bones)
    {
        Bones = bones;
        RestPose = new Matrix4x4[bones.Count];
        FromRest = new Matrix4x4[bones.Count];

        for (var i = 0; i < bones.Count; i++)
        {
            _byName.TryAdd(bones[i].Name, i);
            RestPose[i] = bones[i].Parent < 0 ? bones[i].ToMatrix() : bones[i].ToMatrix() * RestPose[bones[i].Parent];
            Matrix4x4.Invert(RestPose[i], out FromRest[i]);
        }
    }

    /// <summary>Treats skeletons with the same bones as equal. Every model file brings its own, although many were made for one body.</summary>
    internal static IEqualityComparer<Skeleton> Alike { get; } = EqualityComparer<Skeleton>.Create(
        static (one, other) => one == other || one!.Bones.SequenceEqual(other!.Bones), static skeleton => skeleton.Bones.Count);

    public IReadOnlyList<Bone> Bones { get; }

    /// <summary>Each bone's rest pose in the model's space.</summary>
    public Matrix4x4[] RestPose { get; }

    /// <summary>From the model's space into the space of each resting bone.</summary>
    internal Matrix4x4[] FromRest { get; }

    /// <summary>The number of a bone, or -1.</summary>
    public int IndexOf(string name) => _byName.GetValueOrDefault(name, -1);
}
