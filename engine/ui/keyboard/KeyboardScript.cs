/*
 * Keeps keys down until Release, and gathers typed text until ReadTyped hands it over and empties
 * it, so one Keyboard.Sample gets each text.
 */
namespace Engine;

/// <summary>Keys pressed by a test.</summary>
public sealed class KeyboardScript : IKeyboardSource
{
    private readonly HashSet<Key> _down = [];
    private string _typed = "";

    public void Press(Key key) => _down.Add(key);

    public void Release(Key key) => _down.Remove(key);

    public void Type(string text) => _typed += text;

    public bool IsDown(Key key) => _down.Contains(key);

    public string ReadTyped()
    {
        var typed = _typed;
        _typed = "";
        return typed;
    }
}
