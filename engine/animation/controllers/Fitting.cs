using System.Numerics;

namespace Engine;

/// <summary>A controller's clips and bone masks, laid out for one skeleton. All figures of a kind share it.</summary>
internal sealed class Fitting
{
    private readonly int[] _parents;

    public Fitting(AnimatorController controller, Skeleton skeleton)
    {
        _parents = [.. skeleton.Bones.Select(bone => bone.Parent)];
        Clips = [.. controller.Clips.Select(clip => new FittedClip(clip.Clip, skeleton))];
        Masks = [.. controller.Layers.Select(layer => MaskOf(layer, skeleton))];
    }

    public int BoneCount => _parents.Length;

    public FittedClip[] Clips { get; }

    /// <summary>For each layer, how much it may move each bone.</summary>
    public float[][] Masks { get; }

    /// <summary>Chains poses, each in its parent's space, to matrices in the figure's space.</summary>
    public void Chain(ReadOnlySpan<BonePose> poses, Span<Matrix4x4> bones)
    {
        for (var i = 0; i < poses.Length; i++)
        {
            var own = poses[i].ToMatrix();
            bones[i] = _parents[i] < 0 ? own : own * bones[_parents[i]];
        }
    }

    private static float[] MaskOf(LayerPlan layer, Skeleton skeleton)
    {
        var mask = new float[skeleton.Bones.Count];

        for (var i = 0; i < mask.Length; i++)
        {
            var bone = skeleton.Bones[i];
            var isIncluded = layer.Bones.Length == 0 || layer.Bones.Contains(bone.Name) || (bone.Parent >= 0 && mask[bone.Parent] > 0);
            mask[i] = isIncluded ? 1 : 0;
        }

        return mask;
    }
}

/// <summary>The frames of a clip in the order of a skeleton's bones. Bones that the clip doesn't know rest.</summary>
internal sealed class FittedClip
{
    private readonly BonePose[] _frames;
    private readonly int _bones;
    private readonly int _last;

    public FittedClip(AnimationClip clip, Skeleton skeleton)
    {
        _bones = skeleton.Bones.Count;
        _last = (clip.Frames.Length / Math.Max(clip.Bones.Length, 1)) - 1;
        _frames = new BonePose[(_last + 1) * _bones];

        for (var bone = 0; bone < _bones; bone++)
        {
            var rest = BonePose.From(skeleton.Bones[bone]);
            var source = Array.IndexOf(clip.Bones, skeleton.Bones[bone].Name);

            for (var frame = 0; frame <= _last; frame++)
                _frames[(frame * _bones) + bone] = source < 0 ? rest : Place(clip.Frames[(frame * clip.Bones.Length) + source], rest);
        }

        AlignTurns();
    }

    /// <summary>Adds a share of the pose at a moment, given as a share of the length.</summary>
    public void AddTo(Span<BonePose> pose, float moment, float share)
    {
        var at = Math.Clamp(moment, 0, 1) * _last;
        var frame = Math.Min((int)at, _last - 1);
        var from = _frames.AsSpan(frame * _bones, _bones);
        var to = _frames.AsSpan((frame + 1) * _bones, _bones);
        BonePose.Add(pose, from, to, at - frame, share);
    }

    private static BonePose Place(BonePose moved, BonePose rest) =>
        moved with { Position = rest.Position + moved.Position, Scale = rest.Scale * moved.Scale };

    private void AlignTurns()
    {
        for (var i = _bones; i < _frames.Length; i++)
        {
            if (Quaternion.Dot(_frames[i].Rotation, _frames[i - _bones].Rotation) < 0)
                _frames[i].Rotation = -_frames[i].Rotation;
        }
    }
}
