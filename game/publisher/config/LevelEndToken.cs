using System.Globalization;

namespace Game;

/// <summary>The token by which the attribution service knows the end of a level.</summary>
public sealed record LevelEndToken(int endLevel, string endToken)
{
    /// <summary>Reads entries such as "5:abc", and skips all others.</summary>
    public static IEnumerable<LevelEndToken> Parse(IEnumerable<string?>? entries)
    {
        foreach (var entry in entries ?? [])
        {
            if (entry?.Split(':') is [var number, var token] && int.TryParse(number, CultureInfo.InvariantCulture, out var level))
                yield return new LevelEndToken(level, token);
        }
    }
}
