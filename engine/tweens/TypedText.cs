using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>A rich text of which only the first letters are shown. Its tags stay whole, so it is always well formed.</summary>
public sealed class TypedText(string text)
{
    private readonly StringBuilder _shown = new();

    /// <summary>How many letters there are to type, tags not counted.</summary>
    public int Length { get; } = Count(text);

    /// <summary>The text with so many letters shown.</summary>
    public string First(int letters)
    {
        if (letters >= Length)
            return text;

        _shown.Clear();

        for (var at = 0; at < text.Length;)
        {
            var length = NextPart(text, at, out var isTag);

            if (isTag || letters-- > 0)
                _shown.Append(text, at, length);

            at += length;
        }

        return _shown.ToString();
    }

    private static int Count(string text)
    {
        var letters = 0;

        for (var at = 0; at < text.Length;)
        {
            at += NextPart(text, at, out var isTag);
            letters += isTag ? 0 : 1;
        }

        return letters;
    }

    /// <summary>The length of the tag or the letter that begins here. A letter may be several characters long.</summary>
    private static int NextPart(string text, int at, out bool isTag)
    {
        var end = text[at] == '<' && at + 1 < text.Length && (char.IsLetter(text[at + 1]) || text[at + 1] is '/' or '#')
            ? text.IndexOf('>', at)
            : -1;

        isTag = end >= 0;
        return isTag ? end + 1 - at : StringInfo.GetNextTextElementLength(text, at);
    }
}
