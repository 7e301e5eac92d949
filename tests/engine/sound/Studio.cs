using System.Runtime.InteropServices;
using Engine;

namespace Tests.Sound;

/// <summary>A world whose sound can be listened to: the samples of both ears, from the game's own mixer.</summary>
public sealed class Studio : IDisposable
{
    private readonly string _file = Path.GetTempFileName();

    public Studio() => World.World.Sound.RecordTo(_file);

    public TestWorld World { get; } = new();

    public AudioClip Clip(string name) => World.World.Assets.Get<AudioClip>(name);

    public AudioSource Source(string? clip = null, bool loop = false, MixerGroup group = MixerGroup.Sound)
    {
        var source = World.Spawn<AudioSource>();
        source.Clip = clip is null ? null : Clip(clip);
        source.Loops = loop;
        source.Group = group;
        return source;
    }

    public AudioSource Play(string clip, bool loop = false, MixerGroup group = MixerGroup.Sound)
    {
        var source = Source(clip, loop, group);
        source.Play();
        return source;
    }

    /// <summary>Ends the recording and returns it, left and right in turns.</summary>
    public float[] Listen()
    {
        World.Dispose();
        var samples = MemoryMarshal.Cast<byte, short>(File.ReadAllBytes(_file).AsSpan(44));
        var ears = new float[samples.Length];

        for (var i = 0; i < ears.Length; i++)
            ears[i] = samples[i] / (float)short.MaxValue;

        return ears;
    }

    public void Dispose()
    {
        World.Dispose();
        File.Delete(_file);
    }
}
