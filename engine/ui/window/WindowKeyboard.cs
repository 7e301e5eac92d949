/*
 * Asks Raylib for held keys and typed characters, casting Key straight to KeyboardKey, so their
 * numbers must agree.
 */
using Raylib_cs;

namespace Engine;

/// <summary>The keyboard of the open window.</summary>
public sealed class WindowKeyboard : IKeyboardSource
{
    public bool IsDown(Key key) => Raylib.IsKeyDown((KeyboardKey)key);

    public string ReadTyped()
    {
        var typed = "";

        // Zero means the queue is empty.
        for (var character = Raylib.GetCharPressed(); character > 0; character = Raylib.GetCharPressed())
            typed += char.ConvertFromUtf32(character);

        return typed;
    }
}
