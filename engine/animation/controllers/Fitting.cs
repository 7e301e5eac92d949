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
