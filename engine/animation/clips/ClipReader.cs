using System.Globalization;
using System.Numerics;
using SharpGLTF.Schema2;

namespace Engine;

/// <summary>Turns the animations of a .glb file and the calls beside it into clips.</summary>
internal static class ClipReader
{
    private const float FramesPerSecond = 30;

    public static ClipSet Read(string file)
    {
        var notes = ReadNotes(Path.ChangeExtension(file, ".calls.json"));
        var root = ModelRoot.Load(file);
        var clips = root.LogicalAnimations.Select(animation => ReadClip(root, animation, notes?[animation.Name])).ToList();

        foreach (var note in notes?.Items ?? [])
        {
            if (!clips.Exists(clip => clip.Name == note.Key))
                throw new ContentException($"{note}: {Path.GetFileName(file)} has no clip of this name.");
        }

        return new ClipSet(clips);
    }

    private static ContentNode? ReadNotes(string file) =>
        File.Exists(file) ? ContentReader.ReadFile(file, Path.GetFileName(file)) : null;

    private static AnimationClip ReadClip(ModelRoot root, SharpGLTF.Schema2.Animation animation, ContentNode? notes)
    {
        foreach (var note in notes?.Items ?? [])
        {
            if (note.Key is not ("loops" or "calls"))
                throw new ContentException($"{note}: a clip has \"loops\" and \"calls\" only.");
        }

        var bones = root.LogicalNodes.Where(node => animation.FindChannels(node).Any()).ToArray();
        var count = Math.Max((int)MathF.Round(animation.Duration * FramesPerSecond), 1);
        var frames = new BonePose[(count + 1) * bones.Length];

        for (var frame = 0; frame <= count; frame++)
        {
            for (var bone = 0; bone < bones.Length; bone++)
                frames[(frame * bones.Length) + bone] = ReadPose(bones[bone], animation, animation.Duration * frame / count);
        }

        return new AnimationClip(
            animation.Name,
            animation.Duration,
            notes?["loops"]?.IsTrue ?? false,
            [.. bones.Select(bone => bone.Name)],
            frames,
            [.. ReadCalls(notes?["calls"], animation.Duration).OrderBy(call => call.At)]);
    }

    // glTF is right-handed: mirrored in x, like its models.
    private static BonePose ReadPose(Node bone, SharpGLTF.Schema2.Animation animation, float time)
    {
        var pose = bone.GetLocalTransform(animation, time).GetDecomposed();
        var moved = pose.Translation - bone.LocalTransform.GetDecomposed().Translation;
        var (turn, scale) = (pose.Rotation, pose.Scale);
        return new BonePose(new Quaternion(turn.X, -turn.Y, -turn.Z, turn.W), moved with { X = -moved.X }, scale.X);
    }

    private static IEnumerable<ClipCall> ReadCalls(ContentNode? calls, float length)
    {
        foreach (var call in calls?.Items ?? [])
        {
            var words = call.Text.Split(' ');

            if (words.Length != 2 || !float.TryParse(words[0], CultureInfo.InvariantCulture, out var seconds))
                throw new ContentException($"{call}: {call.Describe()} is no call. Write seconds and a method, like \"0.4 Step\".");

            if (seconds < 0 || seconds > length)
                throw new ContentException($"{call}: the clip lasts {length:0.##} seconds, so this call would never come.");

            // A call at the very end still belongs to the pass that ends there.
            yield return new ClipCall(Math.Min(seconds / length, 0.9999f), words[1].TrimEnd('?'), words[1].EndsWith('?'));
        }
    }
}
