using Raylib_cs;

namespace Engine;

/// <summary>
/// Everything that is heard. <see cref="AudioSource"/>s play here; <c>sounds/mix.json</c> says how many sounds of a family
/// are heard at once. Until the speakers or a recording are opened, all plays in silence and takes just as long.
/// </summary>
/// <example><code>
/// world.Sound.SetVolume("musicVolume", -6);
/// </code></example>
public sealed class Audio : IDisposable
{
    public const int MostAtOnce = 24;

    /// <summary>Decibels at which nothing is heard.</summary>
    public const float Silence = -80;

    private static readonly string[] Parameters = ["soundVolume", "musicVolume"];

    private readonly World _world;
    private readonly RandomSource _random;
    private readonly IReadOnlyList<SoundFamily> _families;
    private readonly float[] _decibels = new float[Parameters.Length];
    private readonly float[] _gains = [1, 1];
    private readonly List<AudioSource> _playing = new(64);
    private readonly HashSet<AudioClip> _longClips = [];
    private bool _decodesAhead;
    private Mixer? _mixer;
    private Speakers? _speakers;
    private SoundRecording? _recording;

    // Raylib would tell on the console of every clip that it decodes. Its log has one switch, and a window that is being opened
    // needs it: threads that decode must not touch it.
    static Audio() => Raylib.SetTraceLogLevel(TraceLogLevel.None);

    internal Audio(World world)
    {
        _world = world;
        _random = new RandomSource(world.Options.Seed);
        _families = SoundFamily.Load(world.Options.ContentFolder);
        world.Assets.AddKind("sounds", [".ogg", ".wav"], LoadClip);
        world.Scenes.Unloaded += _ => ForgetDestroyed();
    }

    /// <summary>Silences all groups, whatever their volumes.</summary>
    public bool IsMuted { get; set; }

    /// <summary>Decibels of a <see cref="MixerGroup"/>, under its parameter; 0 is as authored.</summary>
    /// <exception cref="ArgumentException">There is no such parameter.</exception>
    public float VolumeOf(string parameter) => _decibels[IndexOf(parameter)];

    /// <inheritdoc cref="VolumeOf"/>
    public void SetVolume(string parameter, float decibels)
    {
        var index = IndexOf(parameter);
        _decibels[index] = decibels;
        _gains[index] = decibels > Silence ? MathF.Pow(10, decibels / 20) : 0;
    }

    /// <summary>Plays through the computer's speakers from now on. Without a sound device all stays silent.</summary>
    public void OpenSpeakers()
    {
        // Also without a device: a silent sound still needs its length, and a frame shouldn't wait for that.
        _decodesAhead = true;
        _mixer = new Mixer();
        _speakers = Speakers.Open(_mixer);

        if (_speakers is not null)
            return;

        _mixer = null;
        _world.Log.Message("There is no sound device, so the game is silent.");
    }

    /// <summary>Writes what would be heard into a WAV file from now on, frame by frame, instead of playing it.</summary>
    public void RecordTo(string file)
    {
        _decodesAhead = true;
        _mixer = new Mixer();
        _recording = new SoundRecording(file, _mixer);
    }

    public void Dispose()
    {
        _speakers?.Dispose();
        _recording?.Dispose();
        (_speakers, _recording) = (null, null);
    }

    internal float GainOf(MixerGroup group) => IsMuted ? 0 : _gains[(int)group];

    internal float Stray(SoundFamily family) => 1 + (family.Pitch / 100 * _random.Range(-1f, 1));

    internal void Begin(AudioSource source)
    {
        // A recording decodes its clips at once, so that it is the same each time.
        if (_recording is not null)
            _ = source.Clip!.Seconds;

        if (_decodesAhead && source.Clip!.IsLong && _longClips.Add(source.Clip))
            source.Clip.Prepare();

        LetIn(source);
        _playing.Add(source);
    }

    internal void Forget(AudioSource source) => _playing.Remove(source);

    internal void Pause(bool isPaused)
    {
        if (_mixer is not null)
            _mixer.IsPaused = isPaused;
    }

    internal void Advance(float realSeconds)
    {
        for (var i = _playing.Count - 1; i >= 0; i--)
        {
            if (!_playing[i].Advance(realSeconds))
                _playing.RemoveAt(i);
        }

        foreach (var source in _playing)
        {
            if (!source.Loops)
                continue;

            if (source.IsSilent)
                source.Hush();
            else if (!source.IsHeard)
                LetIn(source);
        }

        _recording?.Advance(realSeconds);
    }

    /// <summary>Lets a sound be heard unless its family is full. When all voices are taken, a less important sound is stopped first.</summary>
    private void LetIn(AudioSource source)
    {
        if (source.IsSilent)
            return;

        var family = source.Clip!.Family;
        var (heard, relatives) = (0, 0);
        AudioSource? least = null;

        foreach (var other in _playing)
        {
            if (!other.IsHeard || other.IsMuted)
                continue;

            heard++;
            relatives += other.Clip!.Family == family ? 1 : 0;

            if (!other.Loops && (least is null || other.Clip.Family.Rank > least.Clip!.Family.Rank))
                least = other;
        }

        if (relatives >= family.AtOnce)
            return;

        if (heard >= MostAtOnce)
        {
            if (least is null || least.Clip!.Family.Rank <= family.Rank)
                return;

            least.Hush();
        }

        source.Hear(_mixer);
    }

    /// <summary>Lets go of sources that died with a scene, and would keep the rest of it in memory until their sounds are over.</summary>
    private void ForgetDestroyed()
    {
        foreach (var source in _playing.Where(source => !source.IsAlive()).ToList())
            source.Leave();

        foreach (var clip in _longClips.Where(clip => !_playing.Exists(source => source.Clip == clip && source.IsRunning)).ToList())
        {
            clip.Forget();
            _longClips.Remove(clip);
        }
    }

    private AudioClip LoadClip(string file)
    {
        var family = SoundFamily.Of(Path.GetFileNameWithoutExtension(file), _families);
        var clip = new AudioClip(file, family, problem => _world.MainThread.Post(() => _world.Log.Error(problem)));

        if (_decodesAhead && !clip.IsLong)
            clip.Prepare();

        return clip;
    }

    private static int IndexOf(string parameter) => Array.IndexOf(Parameters, parameter) is var index and >= 0 ? index
        : throw new ArgumentException($"There is no volume \"{parameter}\". There are {string.Join(" and ", Parameters)}.", nameof(parameter));
}
