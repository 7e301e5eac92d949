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
        _murmurs.PlayAny(_voice);
        _typing.Kill();
        return _typing = _label.TweenRevealed(1, _durationPerSymbol * _label.Text.Length, from: 0).Ease(_printCurve);
    }
}
