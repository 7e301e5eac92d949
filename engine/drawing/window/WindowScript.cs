using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>
/// Plays the game in a real window, by the time that the game sees, from a text with one step a line. Places are pixels of a picture of the
/// window, counted from its top left corner. Empty lines and those that begin with # are skipped.
/// </summary>
public sealed class WindowScript
{
    private const float ClickSeconds = 0.1f;

    private readonly IEnumerator<string> _lines;
    private readonly string _name;
    private readonly Queue<Action> _steps = new();
    private int _linesRead;
    private Vector2 _from;
    private Vector2 _to;
    private float _stepSeconds;
    private float _passed;
    private bool _mustBeSeen;
    private string? _picture;

    /// <param name="lines">
    /// Each is read when those before it are done. Should they come from a person who thinks, the game stands still until the next one.
    /// </param>
    private WindowScript(string name, IEnumerable<string> lines) => (_name, _lines) = (name, lines.GetEnumerator());

    /// <summary>From the top left corner, in pixels.</summary>
    public Vector2 Pointer { get; private set; }

    public bool IsPressed { get; private set; }

    public bool IsMinimised { get; private set; }

    public bool WantsQuit { get; private set; }

    /// <summary>A script whose every line is checked before the first one is played.</summary>
    /// <exception cref="LaunchException">A line can't be understood.</exception>
    public static WindowScript Parse(string name, IReadOnlyList<string> lines)
    {
        var script = new WindowScript(name, lines);

        while (script.ReadLine())
        {
        }

        return script;
    }

    /// <summary>A script that is still being written: it throws once it comes to a line that can't be understood.</summary>
    public static WindowScript Follow(string name, IEnumerable<string> lines) => new(name, lines);

    /// <summary>The file in which the script wants the present frame saved, if any. The script waits until this is called.</summary>
    public string? TakePicture() => Interlocked.Exchange(ref _picture, null);

    /// <summary>Goes on by so much real time. Ends with the last step.</summary>
    public void Advance(float seconds)
    {
        _passed += seconds;
        _mustBeSeen = false;

        while (_passed >= _stepSeconds && _picture is null && !_mustBeSeen && !WantsQuit)
        {
            // A slow frame must not swallow the steps behind it.
            _passed = Math.Min(_passed - _stepSeconds, Clock.LongestFrame);
            Pointer = _to;
            _from = _to;
            _stepSeconds = 0;

            while (_steps.Count == 0 && ReadLine())
            {
            }

            if (_steps.TryDequeue(out var step))
                step();
            else
                WantsQuit = true;
        }

        if (_stepSeconds > 0)
            Pointer = Vector2.Lerp(_from, _to, Math.Clamp(_passed / _stepSeconds, 0, 1));
    }

    /// <returns>False after the last line.</returns>
    private bool ReadLine()
    {
        if (!_lines.MoveNext())
            return false;

        _linesRead++;
        var words = _lines.Current.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);

        if (words.Length > 0 && !words[0].StartsWith('#') && !Read(words))
            throw new LaunchException(LaunchProblem.WrongOption, $"{_name}:{_linesRead}: \"{_lines.Current.Trim()}\" is no step. --help lists them.");

        return true;
    }

    private bool Read(string[] words)
    {
        Span<float> numbers = stackalloc float[words.Length - 1];
        var areNumbers = true;

        for (var i = 0; i < numbers.Length; i++)
            areNumbers &= float.TryParse(words[i + 1], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]);

        var (a, b, c) = (numbers.Length > 0 ? numbers[0] : 0, numbers.Length > 1 ? numbers[1] : 0, numbers.Length > 2 ? numbers[2] : 0);

        switch (words[0], numbers.Length)
        {
            case ("wait", 1) when areNumbers:
                _steps.Enqueue(() => _stepSeconds = a);
                return true;
            case ("press", 2) when areNumbers:
                _steps.Enqueue(() => Press(new Vector2(a, b)));
                return true;
            case ("drag", 3) when areNumbers:
                _steps.Enqueue(() => (_to, _stepSeconds) = (new Vector2(a, b), c));
                return true;
            case ("release", 0):
                _steps.Enqueue(Release);
                return true;
            case ("click", 2) when areNumbers:
                _steps.Enqueue(() =>
                {
                    Press(new Vector2(a, b));
                    _stepSeconds = ClickSeconds;
                });
                _steps.Enqueue(() =>
                {
                    Release();
                    _stepSeconds = ClickSeconds;
                });
                return true;
            case ("picture", 1):
                _steps.Enqueue(() => _picture = words[1]);
                return true;
            case ("minimise", 0):
                _steps.Enqueue(() => IsMinimised = true);
                return true;
            case ("restore", 0):
                _steps.Enqueue(() => IsMinimised = false);
                return true;
            case ("quit", 0):
                _steps.Enqueue(() => WantsQuit = true);
                return true;
            default:
                return false;
        }
    }

    private void Press(Vector2 place)
    {
        (_from, _to, Pointer) = (place, place, place);
        (IsPressed, _mustBeSeen) = (true, true);
    }

    private void Release() => (IsPressed, _mustBeSeen) = (false, true);
}
