namespace Engine;

/// <summary>
/// One clip that is being mixed. The main thread takes a free voice and starts it; from then on it belongs to the audio
/// thread, which sets it free at the end. In between, the main thread only sets fields that the audio thread reads.
/// </summary>
internal sealed class Voice
{
    public const float Slowest = 0.05f;
    public const float Fastest = 8;

    /// <summary>Anything shorter clicks.</summary>
    private const float ShortestFade = 0.008f;

    private const float Scale = 1f / -short.MinValue;

    private AudioClip _clip = null!;
    private Waves? _waves;
    private double _place;
    private float _gain;
    private float _fadeStep;
    private volatile float _speed;
    private volatile float _wantedGain;
    private volatile bool _loops;
    private volatile bool _isLeaving;
    private volatile bool _isBusy;

    /// <summary>The source that plays with the voice, until it lets go. Only the main thread reads it.</summary>
    public AudioSource? Owner { get; private set; }

    public bool IsBusy => _isBusy;

    /// <param name="passed">Seconds of the clip to leave out, for a loop that comes in later.</param>
    /// <param name="fade">Seconds from silence to full loudness and back; 0 begins at once.</param>
    public void Start(AudioSource owner, AudioClip clip, double passed, float fade, float speed, float gain, bool loops)
    {
        Owner = owner;
        _clip = clip;
        _place = passed * AudioClip.Rate;
        _gain = passed > 0 || fade > 0 ? 0 : gain;
        _fadeStep = 1 / (Math.Max(fade, ShortestFade) * AudioClip.Rate);
        _isLeaving = false;
        Tune(speed, gain, loops);
        _isBusy = true;
    }

    public void Tune(float speed, float gain, bool loops)
    {
        _speed = speed;
        _wantedGain = gain;
        _loops = loops;
    }

    /// <summary>Frees the voice of its source. The sound rings out, or fades away at once; a sudden end would click.</summary>
    public void LetGo(bool fades)
    {
        Owner = null;
        _isLeaving = fades;
    }

    /// <summary>Adds the voice to samples for the left and right ear in turns.</summary>
    public void AddTo(Span<float> ears)
    {
        // Stopped before any of it was heard: even its first milliseconds would click.
        if (_waves is null && _isLeaving)
        {
            End();
            return;
        }

        if ((_waves ??= _clip.ReadyWaves) is not { } waves)
            return;

        var (samples, speed, loops) = (waves.Samples, _speed, _loops);
        var (wanted, right) = (_isLeaving ? 0 : _wantedGain, waves.Channels - 1);

        for (var i = 0; i < ears.Length; i += 2)
        {
            if (_place >= waves.Length)
            {
                if (!loops || waves.Length == 0)
                {
                    End();
                    return;
                }

                _place %= waves.Length;
            }

            var here = (int)_place;
            var next = here + 1 < waves.Length ? here + 1 : loops ? 0 : here;
            var between = (float)(_place - here);
            (here, next) = (here * waves.Channels, next * waves.Channels);

            ears[i] += float.Lerp(samples[here], samples[next], between) * _gain * Scale;
            ears[i + 1] += float.Lerp(samples[here + right], samples[next + right], between) * _gain * Scale;

            _gain += Math.Clamp(wanted - _gain, -_fadeStep, _fadeStep);
            _place += speed;
        }

        if (_isLeaving && _gain == 0)
            End();
    }

    /// <summary>A free voice may wait long for its next sound, and a piece of music takes many megabytes.</summary>
    private void End()
    {
        _waves = null;
        _isBusy = false;
    }
}
