namespace Engine;

/// <summary>Keys, by the numbers that the window gives them.</summary>
public enum Key
{
    Space = 32,
    A = 65,
    B,
    C,
    D,
    E,
    F,
    G,
    H,
    I,
    J,
    K,
    L,
    M,
    N,
    O,
    P,
    Q,
    R,
    S,
    T,
    U,
    V,
    W,
    X,
    Y,
    Z,
    Escape = 256,
    Enter = 257,
    Tab = 258,
    Backspace = 259,
    Right = 262,
    Left = 263,
    Down = 264,
    Up = 265,
    F1 = 290,
    F2,
    F3,
    F4,
    F5,
    F6,
    F7,
    F8,
    F9,
    F10,
    F11,
    F12,
    Shift = 340,
    Control = 341,
}

/// <summary>The keyboard, sampled once a frame.</summary>
public sealed class Keyboard
{
    private static readonly Key[] Keys = Enum.GetValues<Key>();

    private HashSet<Key> _down = [];
    private HashSet<Key> _before = [];

    internal Keyboard() { }

    /// <summary>The window, or a <see cref="KeyboardScript"/> in tests. None at first.</summary>
    public IKeyboardSource? Source { get; set; }

    /// <summary>Letters, figures and signs typed since the last frame, as the keyboard's language has them.</summary>
    public string Typed { get; private set; } = "";

    public bool IsDown(Key key) => _down.Contains(key);

    public bool WentDown(Key key) => _down.Contains(key) && !_before.Contains(key);

    internal void Sample()
    {
        (_down, _before) = (_before, _down);
        _down.Clear();

        if (Source is null)
            return;

        foreach (var key in Keys)
        {
            if (Source.IsDown(key))
                _down.Add(key);
        }

        Typed = Source.ReadTyped();
    }
}

/// <summary>Tells each frame what the keys do.</summary>
public interface IKeyboardSource
{
    bool IsDown(Key key);

    /// <summary>What was typed since the last call.</summary>
    string ReadTyped();
}
