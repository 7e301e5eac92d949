using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Game.Entity;

/// <summary>The numbered places in a text, such as {0}, that values fill.</summary>
public static partial class Placeholders
{
    /// <summary>Whether a text can be filled with the same values as the original.</summary>
    public static bool Match(string text, string original)
    {
        var wanted = In(original);
        return wanted.SetEquals(In(text)) && (wanted.Count == 0 || IsWellFormed(text));
    }

    /// <exception cref="FormatException">The text asks for a value that isn't there.</exception>
    public static string Fill(string text, IEnumerable<string> values) => string.Format(CultureInfo.InvariantCulture, text, [.. values]);

    private static HashSet<string> In(string text) => [.. Number().Matches(text).Select(match => match.Value)];

    private static bool IsWellFormed(string text)
    {
        try
        {
            CompositeFormat.Parse(text);
            return true;
        }
        catch (FormatException)
        {
            return false;
        }
    }

    [GeneratedRegex(@"(?<=\{)[0-9]+")]
    private static partial Regex Number();
}
