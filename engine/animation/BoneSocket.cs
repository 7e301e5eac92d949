using System.Numerics;

namespace Engine;

/// <summary>
/// Keeps its object on a figure: a gun in the hand, a tool on the back. The figure is the nearest ancestor with an
/// <see cref="Animator"/>, whose model has the bone or the named point.
/// </summary>
public sealed class BoneSocket : Component
{
    private Animator? _animator;
    private Model? _model;
    private int _bone;
    private Matrix4x4 _place;

    /// <summary>A bone, or a point such as "hand" that the model carries on one of its bones.</summary>
    [Authored]
    public string Bone { get; set; } = "";

    protected internal override void OnEnable()
    {
        _animator = Object.GetInParents<Animator>(includeInactive: true);

        if (_animator is null)
            World.Log.Error($"{this} has no Animator above it. Hang it below an animated figure.");
        else
            _animator.Sockets.Add(this);
    }

    protected internal override void OnDisable() => _animator?.Sockets.Remove(this);

    internal void Follow(ModelRenderer renderer)
    {
        if (_model != renderer.Model)
            Find(renderer.Model!);

        var pose = _bone < 0 ? _place : _place * renderer.Bones[_bone];

        if (Transform.Parent != renderer.Transform)
        {
            var parent = Transform.Parent!;
            pose *= renderer.Transform.Matrix;
            Transform.SetPose(pose.Translation, RotationOf(pose));
            return;
        }

        Transform.LocalPosition = pose.Translation;
        Transform.LocalRotation = RotationOf(pose);
    }

    private void Find(Model model)
    {
        _model = model;
        _bone = model.Skeleton!.IndexOf(Bone);
        _place = Matrix4x4.Identity;

        if (model.FindPoint(Bone) is { } point)
            (_bone, _place) = (point.Bone, point.Pose);
        else if (_bone < 0)
            World.Log.Error($"{this}: the model {model.Name} has no bone and no point called \"{Bone}\".");
    }

    private static Quaternion RotationOf(in Matrix4x4 pose)
    {
        var scale = new Vector3(pose.M11, pose.M12, pose.M13).Length();
        return scale > 0 ? Quaternion.CreateFromRotationMatrix(pose * (1 / scale)) : Quaternion.Identity;
    }
}
