using System.Numerics;

namespace Engine;

/// <summary>
/// A figure whose animator is switched off. Its bones follow its limbs; those without one stay as they were, and so does
/// what it holds.
/// </summary>
internal sealed class LooseFigure
{
    private readonly ModelRenderer _renderer;
    private readonly Skeleton _skeleton;
    private readonly List<BoneSocket> _sockets;
    private readonly Limb?[] _limbs;

    /// <summary>Each bone as it was at first, seen from its limb or else from the bone above.</summary>
    private readonly Matrix4x4[] _held;

    public LooseFigure(Animator animator, ModelRenderer renderer)
    {
        _renderer = renderer;
        _sockets = animator.Sockets;
        _skeleton = renderer.Model!.Skeleton!;
        _limbs = new Limb?[_skeleton.Bones.Count];
        _held = new Matrix4x4[_skeleton.Bones.Count];

        foreach (var limb in animator.Limbs)
            Take(limb);

        for (var i = 0; i < _held.Length; i++)
        {
            Matrix4x4.Invert(_limbs[i]?.Transform.Matrix * ToModel ?? Above(i), out var from);
            _held[i] = renderer.Bones[i] * from;
        }
    }

    /// <summary>The model is gone, or has become another.</summary>
    public bool IsOver => !_renderer.IsAlive() || _renderer.Model?.Skeleton != _skeleton;

    private Matrix4x4 ToModel => Matrix4x4.Invert(_renderer.Transform.Matrix, out var inverse) ? inverse : Matrix4x4.Identity;

    public void Follow()
    {
        var toModel = ToModel;

        for (var i = 0; i < _held.Length; i++)
            _renderer.Bones[i] = _held[i] * (_limbs[i]?.Transform.Matrix * toModel ?? Above(i));

        foreach (var socket in _sockets)
            socket.Follow(_renderer);
    }

    private Matrix4x4 Above(int bone) => _skeleton.Bones[bone].Parent is >= 0 and var parent ? _renderer.Bones[parent] : Matrix4x4.Identity;

    /// <summary>Puts a limb where its bone is.</summary>
    private void Take(Limb limb)
    {
        var bone = _skeleton.IndexOf(limb.Bone ?? limb.Object.Name);

        if (bone < 0)
        {
            limb.World.Log.Error($"{limb}: the model {_renderer.Model!.Name} has no bone \"{limb.Bone ?? limb.Object.Name}\".");
            return;
        }

        var place = _renderer.Bones[bone] * _renderer.Transform.Matrix;
        Matrix4x4.Decompose(place, out _, out var rotation, out var position);
        limb.Transform.SetPose(position, rotation);
        _limbs[bone] = limb;
    }
}
