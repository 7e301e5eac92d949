using Raylib_cs;

namespace Engine;

/// <summary>
/// A sound from an .ogg or .wav file below content/sounds, or made in code. It is decoded once, in the background as soon as
/// sound is put out, else when its length is asked for. A long one is decoded only when it is played, and forgotten with its scene.
/// </summary>
public sealed class AudioClip : Asset
{
    /// <summary>Samples a second.</summary>
    public const int Rate = 44100;

    /// <summary>Bytes of a packed file beyond which it holds a whole piece of music.</summary>
    private const int LongFile = 300_000;

    private readonly Func<Waves>? _decode;
    private volatile Lazy<Waves> _waves;

    /// <summary>Makes a clip of 16-bit samples. With two channels, left and right take turns.</summary>
    public AudioClip(short[] samples, int channels = 1)
    {
        _waves = new Lazy<Waves>(new Waves(samples, channels));
        Family = SoundFamily.None;
    }

    internal AudioClip(string file, SoundFamily family, Action<string> reportProblem)
    {
        _decode = () => Decode(file, reportProblem);
        _waves = new Lazy<Waves>(_decode);
        IsLong = new FileInfo(file).Length > LongFile;
        Family = family;
    }

    public float Seconds => (float)_waves.Value.Length / Rate;

    internal SoundFamily Family { get; }

    internal bool IsLong { get; }

    /// <summary>Nothing while the clip is being decoded. The audio thread must never wait.</summary>
    internal Waves? ReadyWaves => _waves is { IsValueCreated: true } waves ? waves.Value : null;

    internal void Prepare() => Task.Run(() => _waves.Value);

    /// <summary>Lets go of the samples of a file. Voices that are playing them keep theirs.</summary>
    internal void Forget() => _waves = new Lazy<Waves>(_decode!);

    private static unsafe Waves Decode(string file, Action<string> reportProblem)
    {
        var wave = Load(file);

        if (!Raylib.IsWaveValid(wave))
        {
            reportProblem($"{file} can't be decoded and stays silent. Is it a whole OGG Vorbis or WAV file?");
            return new Waves([], 1);
        }

        var channels = Math.Min((int)wave.Channels, 2);

        if (wave.SampleRate != Rate || wave.SampleSize != 16 || wave.Channels != channels)
            Raylib.WaveFormat(ref wave, Rate, 16, channels);

        var samples = new ReadOnlySpan<short>(wave.Data, (int)wave.SampleCount * channels).ToArray();
        Raylib.UnloadWave(wave);
        return new Waves(samples, channels);
    }

    /// <summary>On Windows, Raylib itself opens no file whose path has letters of another language than the system's.</summary>
    private static Wave Load(string file)
    {
        try
        {
            return Raylib.LoadWaveFromMemory(Path.GetExtension(file), File.ReadAllBytes(file));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return default;
        }
    }
}

/// <summary>The decoded samples of a clip. Its length counts both channels as one.</summary>
internal sealed record Waves(short[] Samples, int Channels)
{
    public int Length { get; } = Samples.Length / Channels;
}
