namespace Engine;

/// <summary>
/// Plays one clip at a time. Its sound goes with real time, so it plays on in a paused game. A source has no volume:
/// each clip carries its own. When its object is switched off, a loop ends, while a single sound rings out.
/// </summary>
/// <example><code>
/// _source.Clip = _settings.HitSound;
/// _source.Play();
/// </code></example>
public sealed class AudioSource : Component
{
    /// <summary>How far a local sound carries beyond the edges of the picture, in widths and heights of it.</summary>
    private const float Earshot = 0.25f;

    private AudioClip? _clip;
    private Voice? _voice;
    private float _stray;
    private double _passed;

    /// <summary>Another clip ends what is playing.</summary>
    [Authored]
    public AudioClip? Clip
    {
        get => _clip;
        set
        {
            if (value == _clip)
                return;

            Stop();
            _clip = value;
        }
    }

    [Authored]
    public MixerGroup Group { get; set; }

    [Authored]
    public bool Loops { get; set; }

    /// <summary>A muted source plays on, unheard.</summary>
    [Authored]
    public bool IsMuted { get; set; }

    /// <summary>Speed and pitch of the sound; 2 is an octave up.</summary>
    [Authored]
    public float Pitch { get; set; } = 1;

    /// <summary>
    /// The sound of a thing in the world: it is heard only if it begins in the picture or not far from its edges, and as a
    /// loop only while it is there and the game goes on. Other sources are heard from everywhere.
    /// </summary>
    [Authored]
    public bool IsLocal { get; set; }

    /// <summary>Seconds in which it comes in and fades away, also when it is muted. Without them it begins at once.</summary>
    [Authored]
    public float Fade { get; set; }

    /// <summary>Begins by itself each time the source is switched on.</summary>
    [Authored]
    public bool PlaysOnEnable { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>It began so little time ago that a new start would only buzz.</summary>
    public bool HasJustBegun => IsPlaying && _passed < 0.1;

    /// <summary>
    /// False while it is silent, and for a sound that came when its family was full, or all voices were taken. Loops come in as
    /// soon as there is room.
    /// </summary>
    public bool IsHeard { get; private set; }

    /// <summary>Nothing of it would be heard now, whatever else plays.</summary>
    internal bool IsSilent => IsMuted || (IsLocal && IsAway);

    private bool IsAway => !World.Cameras.Shows(Transform.Position, Earshot) || (Loops && World.Time.Scale == 0);

    private float Speed => Pitch * _stray > Voice.Slowest ? Math.Min(Pitch * _stray, Voice.Fastest) : Voice.Slowest;

    private float Gain => IsMuted ? 0 : World.Sound.GainOf(Group);

    /// <summary>Plays the clip from its start, instead of whatever the source was playing. Without a clip there is silence.</summary>
    public void Play()
    {
        Stop();

        if (_clip is null)
            return;

        IsPlaying = true;
        _passed = 0;
        _stray = World.Sound.Stray(_clip.Family);
        World.Sound.Begin(this);
    }

    public void Stop() => End(fades: true);

    protected internal override void OnEnable()
    {
        if (PlaysOnEnable)
            Play();
    }

    internal void Hear(Mixer? mixer)
    {
        IsHeard = true;
        _voice = mixer?.Start(this, _clip!, _passed, Fade, Speed, Gain, Loops);
    }

    /// <summary>Ends a loop, and lets a single sound ring out without its source.</summary>
    internal void Leave() => End(fades: Loops);

    /// <summary>Plays on unheard.</summary>
    internal void Hush() => LetGoOfVoice(fades: true);

    /// <summary>Returns false at the end of the sound.</summary>
    internal bool Advance(float realSeconds)
    {
        _passed += realSeconds * Speed;

        if (Loops && !IsRunning)
            Hush();
        else if (Loops || _passed < _clip!.Seconds)
        {
            if (_voice?.Owner == this)
                _voice.Tune(Speed, Gain, Loops);

            return true;
        }

        // The last milliseconds of a sound that ends by itself are still in the device's buffer.
        LetGoOfVoice(fades: false);
        IsPlaying = false;
        return false;
    }

    private void End(bool fades)
    {
        if (!IsPlaying)
            return;

        World.Sound.Forget(this);
        LetGoOfVoice(fades);
        IsPlaying = false;
    }

    private void LetGoOfVoice(bool fades)
    {
        if (_voice?.Owner == this)
            _voice.LetGo(fades);

        _voice = null;
        IsHeard = false;
    }
}
