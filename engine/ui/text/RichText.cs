/*
 * Splits tagged text into characters, a style index for each of them, and the table of styles
 * those indices point into. Read walks the text once and carries the current index along. TryTag
 * either consumes a tag and changes that index, or refuses, and the bracket is then added like any
 * other character. Opening tags push the index they replace on _open, and closing tags pop it. The
 * lists are reused, so each Read overwrites the last result.
 */
using System.Globalization;

namespace Engine;

/// <summary>Parts the tags of a <see cref="Label"/> from its text. Whatever else stands between angle brackets is shown.</summary>
internal sealed class RichText(World world)
{
    /// <summary>Stands for an icon in <see cref="Characters"/>.</summary>
    public const char IconMark = '\uFFFC';

    private readonly Stack<(string Tag, int Style)> _open = new();

    /// <summary>The text without its tags.</summary>
    public List<char> Characters { get; } = [];

    /// <summary>For each character the index of its style.</summary>
    public List<short> StyleOf { get; } = [];

    public List<TextStyle> Styles { get; } = [];

    public void Read(string text, float size)
    {
        Characters.Clear();
        StyleOf.Clear();
        Styles.Clear();
        // Index 0 is the label's own look, which characters outside all tags point to.
        Styles.Add(TextStyle.Plain);
        _open.Clear();
        var style = 0;

        for (var i = 0; i < text.Length; i++)
        {
            // After a refusal only the bracket itself is added and the scan goes on behind it, so
            // in "a<b <i>x" the later "<i>" still counts.
            if (text[i] == '<' && text.IndexOf('>', i) is > 0 and var end && TryTag(text[(i + 1)..end], size, ref style))
            {
                i = end;
                continue;
            }

            if (text[i] != '\r')
                Add(text[i], style);
        }
    }

    private void Add(char character, int style)
    {
        Characters.Add(character);
        StyleOf.Add((short)style);
    }

    private bool TryTag(string tag, float size, ref int style)
    {
        if (tag.StartsWith('/'))
            return TryClose(tag[1..], ref style);

        // "size=20" gives "size" and "20"; without an equals sign the value is empty.
        var (name, value) = tag.IndexOf('=') is > 0 and var split ? (tag[..split], tag[(split + 1)..].Trim('"')) : (tag, "");
        var current = Styles[style];

        TextStyle? next = name switch
        {
            "b" => current with { IsBold = true },
            "i" => current with { IsItalic = true },
            "color" when TryColor(value) is { } color => current with { Color = color },
            "size" when TrySize(value, size) is { } factor => current with { SizeFactor = factor },
            "icon" when FindIcon(value) is { } icon => current with { Icon = icon },
            _ => null,
        };

        if (next is not { } changed)
            return false;

        Styles.Add(changed);

        if (changed.Icon is not null)
        {
            // An icon takes one character with a style of its own. The current style stays and
            // nothing is pushed, so it needs no closing tag.
            Add(IconMark, Styles.Count - 1);
            return true;
        }

        _open.Push((name, style));
        style = Styles.Count - 1;
        return true;
    }

    private bool TryClose(string name, ref int style)
    {
        // Only the innermost open tag can close: in "<b><i>x</b>" the "</b>" is shown as text.
        if (!_open.TryPeek(out var last) || last.Tag != name)
            return false;

        style = _open.Pop().Style;
        return true;
    }

    private Sprite? FindIcon(string name)
    {
        if (world.Assets.Find(typeof(Sprite), name, out var problem) is Sprite icon)
            return icon;

        world.Log.Error($"A text asks for the icon \"{name}\": {problem}");
        return null;
    }

    private static Color? TryColor(string value)
    {
        try
        {
            return Color.Parse(value);
        }
        catch (FormatException)
        {
            return null;
        }
    }

    private static float? TrySize(string value, float size)
    {
        var isPercent = value.EndsWith('%');

        if (!float.TryParse(value.TrimEnd('%'), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) || number <= 0)
            return null;

        // At a label size of 20, both "150%" and "30" give 1.5.
        return isPercent ? number / 100 : number / size;
    }
}
