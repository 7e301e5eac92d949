using System.Globalization;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Finds which parts of a text run from right to left. This is the Unicode algorithm without its explicit controls:
/// numbers and foreign words inside Arabic keep their own direction. See UAX #9.
/// </summary>
internal static class ReadingOrder
{
    private enum Kind : byte
    {
        Neutral,
        LeftToRight,
        RightToLeft,
        Number,
        Separator,
    }

    /// <summary>
    /// Gives each character its level: even levels run from left to right, odd ones from right to left, and a higher level
    /// is set into the lower one around it. Returns whether the text as a whole begins on the right.
    /// </summary>
    public static bool Find(List<char> text, List<byte> levels)
    {
        CollectionsMarshal.SetCount(levels, text.Count);
        var result = CollectionsMarshal.AsSpan(levels);
        var characters = CollectionsMarshal.AsSpan(text);
        result.Clear();

        if (IsPlain(characters))
            return false;

        var isRightToLeft = Begin(characters) == Kind.RightToLeft;
        var outer = isRightToLeft ? Kind.RightToLeft : Kind.LeftToRight;
        var before = outer;

        for (var i = 0; i < characters.Length; i++)
        {
            var kind = KindAt(characters, i);

            if (kind is Kind.LeftToRight or Kind.RightToLeft)
                before = kind;
            else if (kind == Kind.Neutral)
                kind = Next(characters, i, outer) == before ? before : outer;

            result[i] = (kind, outer, before) switch
            {
                (Kind.RightToLeft, _, _) => 1,
                (Kind.Number, Kind.RightToLeft, _) or (Kind.Number, _, Kind.RightToLeft) => 2,
                (_, Kind.RightToLeft, _) => 2,
                _ => 0,
            };
        }

        return isRightToLeft;
    }

    /// <summary>Most texts have no letter that runs from right to left.</summary>
    private static bool IsPlain(ReadOnlySpan<char> text)
    {
        foreach (var character in text)
        {
            if (character is (>= '\u0590' and <= '\u08FF') or (>= '\uFB1D' and <= '\uFEFC'))
                return false;
        }

        return true;
    }

    private static Kind Begin(ReadOnlySpan<char> text)
    {
        foreach (var character in text)
        {
            var kind = KindOf(character);

            if (kind is Kind.LeftToRight or Kind.RightToLeft)
                return kind;
        }

        return Kind.LeftToRight;
    }

    /// <summary>The next direction after a neutral character. Numbers belong to the Arabic around them.</summary>
    private static Kind Next(ReadOnlySpan<char> text, int from, Kind outer)
    {
        for (var i = from + 1; i < text.Length; i++)
        {
            var kind = KindAt(text, i);

            if (kind != Kind.Neutral)
                return kind == Kind.Number ? Kind.RightToLeft : kind;
        }

        return outer;
    }

    private static Kind KindAt(ReadOnlySpan<char> text, int index)
    {
        // The algorithm needs an invisible mark to keep a sign on the left of its number.
        if (text[index] is '+' or '-' && index + 1 < text.Length && KindOf(text[index + 1]) == Kind.Number)
            return Kind.Number;

        var kind = KindOf(text[index]);

        if (kind != Kind.Separator)
            return kind;

        // A point, comma, colon or slash inside a number is part of it.
        var isInside = index > 0 && index + 1 < text.Length && KindOf(text[index - 1]) == Kind.Number && KindOf(text[index + 1]) == Kind.Number;
        return isInside ? Kind.Number : Kind.Neutral;
    }

    private static Kind KindOf(char character) => character switch
    {
        '.' or ',' or ':' or '/' => Kind.Separator,
        (>= '0' and <= '9') or (>= '\u0660' and <= '\u0669') or '%' => Kind.Number,
        (>= '\u0590' and <= '\u08FF') or (>= '\uFB1D' and <= '\uFDFF') or (>= '\uFE70' and <= '\uFEFC') => Kind.RightToLeft,
        _ => char.IsLetter(character) || char.GetUnicodeCategory(character) == UnicodeCategory.NonSpacingMark ? Kind.LeftToRight : Kind.Neutral,
    };
}
