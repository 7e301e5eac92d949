namespace Engine;

/// <summary>
/// Adds up all voices. The main thread starts them, the audio thread asks for the sum; neither ever waits for the other.
/// </summary>
internal sealed class Mixer
{
    // Above -2 dB the sum bends instead of clipping.
    private const float Straight = 0.79432823f;

    private const float PauseStep = 0.003f;

    // More than are heard at once, because those that leave need some time to fade.
    private readonly Voice[] _voices = new Voice[4 * Audio.MostAtOnce];
    private float _open = 1;
    private volatile bool _isPaused;

    public Mixer()
    {
        for (var i = 0; i < _voices.Length; i++)
            _voices[i] = new Voice();
    }

    public bool IsPaused { set => _isPaused = value; }

    /// <summary>Gives a clip a free voice, if there is one.</summary>
    public Voice? Start(AudioSource owner, AudioClip clip, double passed, float fade, float speed, float gain, bool loops)
    {
        foreach (var voice in _voices)
        {
            if (voice.IsBusy)
                continue;

            voice.Start(owner, clip, passed, fade, speed, gain, loops);
            return voice;
        }

        return null;
    }

    /// <summary>The next samples for the left and right ear, in turns.</summary>
    public void Mix(Span<float> ears)
    {
        ears.Clear();

        if (_isPaused && _open == 0)
            return;

        foreach (var voice in _voices)
        {
            if (voice.IsBusy)
                voice.AddTo(ears);
        }

        for (var i = 0; i < ears.Length; i += 2)
        {
            _open = Math.Clamp(_open + (_isPaused ? -PauseStep : PauseStep), 0, 1);
            ears[i] = Bend(ears[i] * _open);
            ears[i + 1] = Bend(ears[i + 1] * _open);
        }
    }

    private static float Bend(float sample)
    {
        var over = MathF.Abs(sample) - Straight;
        return over <= 0 ? sample : MathF.CopySign(Straight + (1 - Straight) * MathF.Tanh(over / (1 - Straight)), sample);
    }
}
