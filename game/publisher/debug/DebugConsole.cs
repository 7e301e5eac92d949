namespace Game.UI;

/// <summary>Shows the last lines of the log, including those written while it was hidden.</summary>
[Priority(-1)] // It has to be listening before its holder switches the object off.
public sealed class DebugConsole : Component
{
    private const int MostLines = 12;
    private const int LongestLine = 110;

    [Authored, FillsItself] private readonly Label _text = null!;

    private readonly Queue<(LogLevel Level, string Text)> _lines = new(MostLines);
    private bool _isStale;

    protected override void OnCreate() => World.Log.Written += Remember;

    protected override void OnFrame()
    {
        if (!_isStale)
            return;

        _isStale = false;
        _text.Text = string.Join('\n', _lines.Select(line => $"<color={ColorOf(line.Level)}>{Shorten(line.Text)}</color>"));
    }

    protected override void OnDestroy() => World.Log.Written -= Remember;

    private static string ColorOf(LogLevel level) => level switch
    {
        LogLevel.Error => "#FF6A52",
        LogLevel.Warning => "#FFC02E",
        _ => "#FFF5DD",
    };

    /// <summary>One line, in which nothing reads as a tag of the label.</summary>
    private static string Shorten(string text) => text[..Math.Min(text.Length, LongestLine)].ReplaceLineEndings(" ").Replace('<', '‹');

    private void Remember(LogLevel level, string text, string stackTrace)
    {
        if (_lines.Count == MostLines)
            _lines.Dequeue();

        _lines.Enqueue((level, text));
        _isStale = true;
    }
}
