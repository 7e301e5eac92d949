/*
 * Reads a .glb file, and the .calls.json beside it if there is one, into a ClipSet. Each animation
 * is sampled at about 30 frames a second into one flat array, frame after frame, with one pose for
 * each animated bone. The notes add looping and timed calls. Notes that name no clip, hold an
 * unknown key or give a malformed call end the reading with a ContentException.
 */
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
        var clips = GltfFile.Open(file).LogicalAnimations.Select(animation => ReadClip(animation, notes?[animation.Name])).ToList();

        foreach (var note in notes?.Items ?? [])
        {
            // Catches a misspelt clip name, whose notes would otherwise be lost without a message.
            if (!clips.Exists(clip => clip.Name == note.Key))
                throw new ContentException($"{note}: {Path.GetFileName(file)} has no clip of this name.");
        }

        return new ClipSet(clips);
    }

    private static ContentNode? ReadNotes(string file) =>
        File.Exists(file) ? ContentReader.ReadFile(file, Path.GetFileName(file)) : null;

    private static AnimationClip ReadClip(SharpGLTF.Schema2.Animation animation, ContentNode? notes)
    {
        foreach (var note in notes?.Items ?? [])
        {
            if (note.Key is not ("loops" or "calls"))
                throw new ContentException($"{note}: a clip has \"loops\" and \"calls\" only.");
        }

        var bones = animation.Channels.Select(channel => channel.TargetNode).Distinct().ToArray();
        // A single pose lasts a frame, or it would be passed without end.
        var length = Math.Max(animation.Duration, 1 / FramesPerSecond);
        // At least 1, as the length is at least one frame. The frames are then stretched to fit:
        // 0.51 seconds give 15 steps of 0.034 seconds, and so 16 frames with both ends.
        var count = (int)MathF.Round(length * FramesPerSecond);
        var frames = new BonePose[(count + 1) * bones.Length];
        // What no channel writes must stay neutral; a zeroed pose would have scale 0 and no valid
        // rotation.
        Array.Fill(frames, BonePose.None);

        // The span starts at the bone's pose in the first frame; steps of bones.Length then reach
        // the same bone in each later frame.
        foreach (var channel in animation.Channels)
            Write(channel, length / count, frames.AsSpan(Array.IndexOf(bones, channel.TargetNode)), bones.Length);

        return new AnimationClip(
            animation.Name,
            length,
            notes?["loops"]?.IsTrue ?? false,
            [.. bones.Select(bone => bone.Name)],
            frames,
            [.. ReadCalls(notes?["calls"], length).OrderBy(call => call.At)]);
    }

    /// <summary>Writes a channel into every frame; <paramref name="step"/> is the number of poses in a frame.</summary>
    private static void Write(AnimationChannel channel, float frameSeconds, Span<BonePose> frames, int step)
    {
        if (channel.GetRotationSampler() is { } turns)
        {
            var keys = turns.GetLinearKeys().ToArray();

            for (var (i, key) = (0, 0); i < frames.Length; i += step)
                frames[i].Rotation = GltfSpace.ToWorld(Sample(keys, ref key, i / step * frameSeconds, Quaternion.Slerp));
        }
        else if (channel.GetTranslationSampler() is { } places)
        {
            var keys = places.GetLinearKeys().ToArray();
            // Clips hold positions as offsets from the rest pose, so it is taken off here;
            // rotations and scales are not offsets.
            var rest = channel.TargetNode.LocalTransform.GetDecomposed().Translation;

            for (var (i, key) = (0, 0); i < frames.Length; i += step)
                frames[i].Position = GltfSpace.ToWorld(Sample(keys, ref key, i / step * frameSeconds, Vector3.Lerp) - rest);
        }
        else if (channel.GetScaleSampler() is { } sizes)
        {
            var keys = sizes.GetLinearKeys().ToArray();

            // A pose has one scale for all axes, and it is taken from X.
            for (var (i, key) = (0, 0); i < frames.Length; i += step)
                frames[i].Scale = Sample(keys, ref key, i / step * frameSeconds, Vector3.Lerp).X;
        }
    }

    /// <summary>
    /// The key only moves forward, so times must rise from call to call and each channel starts
    /// again at 0. Before the first key and from the last one on, that key's value holds.
    /// </summary>
    private static T Sample<T>((float Time, T Value)[] keys, ref int key, float time, Func<T, T, float, T> blend)
    {
        while (key + 1 < keys.Length && keys[key + 1].Time <= time)
            key++;

        if (key + 1 == keys.Length || time <= keys[key].Time)
            return keys[key].Value;

        var (from, to) = (keys[key], keys[key + 1]);
        // The time lies strictly between the two keys here, so the divisor is above 0. Keys at 0.2
        // and 0.6 give 0.25 for a time of 0.3.
        return blend(from.Value, to.Value, (time - from.Time) / (to.Time - from.Time));
    }

    /// <summary>
    /// In a clip of 0.8 seconds, "0.4 Step?" becomes the moment 0.5, the method Step and an
    /// optional call.
    /// </summary>
    private static IEnumerable<ClipCall> ReadCalls(ContentNode? calls, float length)
    {
        foreach (var call in calls?.Items ?? [])
        {
            var words = call.Text.Split(' ');

            // Two spaces in a row make a third, empty word, so such a call is refused.
            if (words.Length != 2 || !float.TryParse(words[0], CultureInfo.InvariantCulture, out var seconds))
                throw new ContentException($"{call}: {call.Describe()} is no call. Write seconds and a method, like \"0.4 Step\".");

            if (seconds < 0 || seconds > length)
                throw new ContentException($"{call}: the clip lasts {length:0.##} seconds, so this call would never come.");

            // A call at the very end still belongs to the pass that ends there.
            yield return new ClipCall(Math.Min(seconds / length, 0.9999f), words[1].TrimEnd('?'), words[1].EndsWith('?'));
        }
    }
}
