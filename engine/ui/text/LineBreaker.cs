namespace Engine;

/// <summary>Decides where lines end: after a space or hyphen, and between the characters of scripts without spaces.</summary>
internal static class LineBreaker
{
    private const string NeverFirst = ",.:;?!、。，．・：；？！)]}」』】）〉》”ー々…%";
    private const string NeverLast = "([{「『【（〈《“";
    private const string Pauses = "、。，：；？！…";

    /// <summary>The least width that needs no more lines than the given one, so that lines are of like length and none holds a lone last word.</summary>
    public static float Balance(List<char> text, List<float> advances, float width)
    {
        var lines = CountLines(text, advances, width);
        var (tooNarrow, balanced) = (width / 2, width);

        while (lines > 1 && balanced - tooNarrow > 1)
        {
            var middle = (tooNarrow + balanced) / 2;

            if (CountLines(text, advances, middle) == lines)
                balanced = middle;
            else
                tooNarrow = middle;
        }

        return balanced;
    }

    /// <summary>Where the line that begins at a character ends, without its last spaces, and where the next one begins.</summary>
    public static (int End, int Next) FindEnd(List<char> text, List<float> advances, int start, float width)
    {
        var used = 0f;
        var lastChance = -1;

        for (var i = start; i < text.Count; i++)
        {
            if (text[i] == '\n')
                return (i, i + 1);

            if (width <= 0)
                continue;

            if (i > start && CanBreakBefore(text, i))
                lastChance = i;

            used += advances[i];

            // Spaces may hang over the edge, since they are invisible.
            if (used <= width + 0.01f || text[i] == ' ')
                continue;

            var next = lastChance > start ? lastChance : Math.Max(i, start + 1);
            return (TrimEnd(text, start, next), next);
        }

        return (text.Count, text.Count);
    }

    public static bool IsInsideWord(List<char> text, int index) =>
        index > 0 && index < text.Count && text[index - 1] is not ('\n' or ' ') && !CanBreakBefore(text, index);

    /// <summary>Nothing if a word is too long for the width.</summary>
    private static int? CountLines(List<char> text, List<float> advances, float width)
    {
        var lines = 0;

        for (var start = 0; start < text.Count; lines++)
        {
            start = FindEnd(text, advances, start, width).Next;

            if (IsInsideWord(text, start))
                return null;
        }

        return lines;
    }

    private static int TrimEnd(List<char> text, int start, int end)
    {
        while (end > start && text[end - 1] == ' ')
            end--;

        return end;
    }

    private static bool CanBreakBefore(List<char> text, int index)
    {
        var (before, after) = (text[index - 1], text[index]);

        if (after == ' ' || NeverFirst.Contains(after) || NeverLast.Contains(before))
            return false;

        // A minus sign stays with its number.
        if (before == '-')
            return !char.IsDigit(after);

        if (before is ' ' or '\u200B' || Pauses.Contains(before))
            return true;

        // A Japanese word goes on in hiragana, with its endings and particles. A borrowed one is all katakana.
        if (IsHiragana(after) || (IsKatakana(before) && IsKatakana(after)))
            return false;

        // So are most Japanese words of several signs: 建設時間. In Chinese, a text of nothing but such signs may end its lines anywhere.
        if (IsSign(before) && IsSign(after))
            return !text.Exists(IsKana);

        return IsIdeographic(before) || IsIdeographic(after);
    }

    private static bool IsSign(char character) => character is >= '\u4E00' and <= '\u9FFF';

    private static bool IsKana(char character) => IsHiragana(character) || IsKatakana(character);

    private static bool IsHiragana(char character) => character is >= '\u3041' and <= '\u309F';

    private static bool IsKatakana(char character) => character is >= '\u30A0' and <= '\u30FF';

    /// <summary>Chinese and Japanese. Korean parts its words with spaces.</summary>
    private static bool IsIdeographic(char character) => character is (>= '\u2E80' and <= '\u9FFF') or (>= '\uF900' and <= '\uFAFF') or (>= '\uFF00' and <= '\uFF60');
}
