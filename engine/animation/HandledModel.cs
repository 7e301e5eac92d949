using System.Numerics;

namespace Engine;

/// <summary>A model some of whose parts are moved by objects.</summary>
internal sealed class HandledModel
{
    private readonly ModelRenderer _renderer;
    private readonly Skeleton _skeleton;
    private readonly PartHandle?[] _handles;
    private readonly BonePose[] _pose;
    private readonly Matrix4x4[] _held;

    public HandledModel(ModelRenderer renderer)
    {
        _renderer = renderer;
        _skeleton = renderer.Model!.Skeleton!;
        _handles = new PartHandle?[_skeleton.Bones.Count];
        _pose = [.. _skeleton.Bones.Select(BonePose.From)];
        _held = [.. _skeleton.RestPose];
    }

    public void Add(PartHandle handle) => _handles[_skeleton.IndexOf(handle.Part)] = handle;

    public void Remove(PartHandle handle) => _handles[_skeleton.IndexOf(handle.Part)] = null;

    /// <summary>What an animator wants the parts to do, each against its parent.</summary>
    public void Animate(ReadOnlySpan<BonePose> pose) => pose.CopyTo(_pose);

    /// <summary>Moves the model's bones, once everything in the frame has its place.</summary>
    public void Follow()
    {
        if (_renderer.Model?.Skeleton != _skeleton || !Matrix4x4.Invert(_renderer.Transform.Matrix, out var toModel))
            return;

        var bones = _renderer.Bones;

        for (var i = 0; i < bones.Length; i++)
        {
            var parent = _skeleton.Bones[i].Parent;
            var rest = _skeleton.Bones[i].ToMatrix();
            var (above, heldAbove) = parent < 0 ? (Matrix4x4.Identity, Matrix4x4.Identity) : (bones[parent], _held[parent]);
            _held[i] = _handles[i] is { } handle ? handle.Transform.Matrix * toModel : rest * heldAbove;

            // The animator's own movement comes first, then the handle's, then that of the part above.
            Matrix4x4.Invert(rest, out var fromRest);
            Matrix4x4.Invert(heldAbove, out var fromAbove);
            bones[i] = _pose[i].ToMatrix() * fromRest * _held[i] * fromAbove * above;
        }
    }
}
