namespace Engine;

/// <summary>
/// One clip that is being mixed. The main thread takes a free voice and starts it; from then on it belongs to the audio
/// thread, which sets it free at the end. In between, the main thread only sets fields that the audio thread reads.
/// </summary>
internal sealed class Voice
{
    public const float Slowest = 0.05f;
    public const float Fastest = 8;

    private const float FadeSeconds = 0.008f;
    private const float FadeStep = 1 / (FadeSeconds * AudioClip.Rate);

    private const float Scale = 1f / -short.MinValue;

    private AudioClip _clip = null!;
    private Waves? _waves;
    private double _place;
    private float _gain;
    private volatile float _speed;
    private volatile float _wantedGain;
    private volatile bool _loops;
    private volatile bool _isLeaving;
    private volatile bool _isBusy;

    /// <summary>The source that started the voice last. Only the main thread reads it.</summary>
    public AudioSource? Owner { get; private set; }

    public bool IsBusy => _isBusy;

    public void Start(AudioSource owner, AudioClip clip, float speed, float gain, bool loops)
    {
        Owner = owner;
        _clip = clip;
        _waves = null;
        _place = 0;
        _gain = gain;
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

    /// <summary>Fades away, as a sudden end would click.</summary>
    public void Leave() => _isLeaving = true;

    /// <summary>Adds the voice to samples for the left and right ear in turns.</summary>
    public void AddTo(Span<float> ears)
    {
        if ((_waves ??= _clip.ReadyWaves) is not { } waves)
        {
            _isBusy = !_isLeaving;
            return;
        }

        var (samples, speed, loops) = (waves.Samples, _speed, _loops);
        var (wanted, right) = (_isLeaving ? 0 : _wantedGain, waves.Channels - 1);

        for (var i = 0; i < ears.Length; i += 2)
        {
            if (_place >= waves.Length)
            {
                if (!loops || waves.Length == 0)
                {
                    _isBusy = false;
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

            _gain += Math.Clamp(wanted - _gain, -FadeStep, FadeStep);
            _place += speed;
        }

        if (_isLeaving && _gain == 0)
            _isBusy = false;
    }
}
