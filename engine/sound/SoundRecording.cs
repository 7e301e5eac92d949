/*
 * Pulls sound from the mixer by the seconds passed to Advance, not by a device's demand, and
 * appends it as 16-bit stereo. The constructor writes a header for zero bytes to hold the place,
 * and Dispose overwrites it with the real size.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Writes the sum of all sounds into a WAV file, as fast as the world goes.</summary>
internal sealed class SoundRecording : IDisposable
{
    private const int HeaderSize = 44;
    private const int Channels = 2;

    private readonly Mixer _mixer;
    private readonly FileStream _file;
    private readonly float[] _ears = new float[Channels * AudioClip.Rate];
    private readonly short[] _samples = new short[Channels * AudioClip.Rate];
    /// <summary>
    /// Frames due but not yet written, including the fraction that a step leaves over.
    /// </summary>
    private double _owed;

    public SoundRecording(string path, Mixer mixer)
    {
        _mixer = mixer;
        _file = File.Create(path);
        WriteHeader();
    }

    public void Advance(float seconds)
    {
        _owed += seconds * (double)AudioClip.Rate;
        // The buffers hold one second, so a longer step leaves its remainder owed. With 800.4
        // owed, 800 frames or 1600 samples are written and 0.4 stays.
        var length = Channels * Math.Min((int)_owed, AudioClip.Rate);
        _owed -= length / Channels;
        _mixer.Mix(_ears.AsSpan(0, length));

        for (var i = 0; i < length; i++)
            _samples[i] = (short)(_ears[i] * short.MaxValue);

        _file.Write(MemoryMarshal.AsBytes(_samples.AsSpan(0, length)));
    }

    public void Dispose()
    {
        // The header names the length, which is known only now.
        _file.Position = 0;
        WriteHeader();
        _file.Dispose();
    }

    private void WriteHeader()
    {
        const int FrameSize = Channels * sizeof(short);
        // The new file is empty, which would give -44, hence the floor of 0.
        var size = (int)Math.Max(0, _file.Length - HeaderSize);

        using var writer = new BinaryWriter(_file, System.Text.Encoding.ASCII, leaveOpen: true);
        writer.Write("RIFF"u8);
        // RIFF doesn't count its first 8 bytes: the data plus 36.
        writer.Write(size + HeaderSize - 8);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)Channels);
        writer.Write(AudioClip.Rate);
        writer.Write(AudioClip.Rate * FrameSize);
        writer.Write((short)FrameSize);
        writer.Write((short)(8 * sizeof(short)));
        writer.Write("data"u8);
        writer.Write(size);
    }
}
