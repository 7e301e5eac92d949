using System.Numerics;

namespace Engine;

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
