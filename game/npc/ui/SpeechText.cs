namespace Game.UI;

/// <summary>The words in a speech bubble. They take their full room at once, and then appear letter by letter with a murmur.</summary>
public sealed class SpeechText : Component
{
    [Authored, FillsItself] private readonly Label _label = null!;
    [Authored, FillsItself] private readonly AudioSource _voice = null!;
    [Authored] private readonly SoundPackData _murmurs = null!;

    /// <summary>Canvas units; longer lines wrap.</summary>
    [Authored] private readonly float _widest;

    /// <summary>Seconds.</summary>
    [Authored] private readonly float _durationPerSymbol;

    [Authored] private readonly Ease _printCurve;

    private Tween _typing;

    public Tween Type(LocalizationTextSetter words)
    {
        words.SetupText(_label);
        _label.Rect.Width = _widest;
        _label.Rect.Width = MathF.Ceiling(_label.PreferredSize.X) + 1;
        _label.Revealed = 0;
        _murmurs.PlayAny(_voice);
        _typing.Kill();

        return _typing = World.Tweens
            .Float(0, 1, _durationPerSymbol * _label.Text.Length, share => _label.Revealed = share)
            .Ease(_printCurve)
            .On(this);
    }
}
