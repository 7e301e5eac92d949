using System.Globalization;

namespace Engine;

/// <summary>Takes a whole number from the keyboard after a click on it, until Enter or a click elsewhere.</summary>
public sealed class NumberField : Control, IPointerClick
{
    private const int MostFigures = 9;

    private string _entry = "";

    /// <summary>Shows the figures, and a bar behind them while they are written.</summary>
    [Authored, FillsItself]
    public Label? Label { get; set; }

    public bool IsEditing { get; private set; }

    /// <summary>Nothing while the field is empty.</summary>
    [Authored]
    public int? Value
    {
        get => int.TryParse(_entry, CultureInfo.InvariantCulture, out var value) ? value : null;
        set
        {
            _entry = value?.ToString(CultureInfo.InvariantCulture) ?? "";
            Show();
        }
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        IsEditing = IsInteractable;
        Show();
    }

    protected internal override void OnEnable() => Show();

    protected internal override void OnDisable() => IsEditing = false;

    protected internal override void OnFrame()
    {
        if (!IsEditing)
            return;

        foreach (var character in World.Keyboard.Typed)
        {
            if (_entry.Length < MostFigures && (char.IsAsciiDigit(character) || (character == '-' && _entry == "")))
                _entry += character;
        }

        if (World.Keyboard.WentDown(Key.Backspace) && _entry != "")
            _entry = _entry[..^1];

        if (World.Keyboard.WentDown(Key.Enter) || (World.Pointer.WentDown && !Rect.Contains(new(World.Pointer.Position, 0))))
            IsEditing = false;

        Show();
    }

    private void Show()
    {
        if (Label is not null)
            Label.Text = IsEditing ? $"{_entry}|" : _entry;
    }
}
