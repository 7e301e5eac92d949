namespace Engine;

/// <summary>Guesses what an author meant.</summary>
internal static class Spelling
{
    /// <summary>" Did you mean ...?" with the known word that is most like a misspelt one, or nothing.</summary>
    public static string Suggest(string word, IEnumerable<string> known)
    {
        var nearest = known.Select(candidate => (candidate, distance: Distance(word, candidate)))
            .Where(guess => guess.distance <= Math.Max(1, word.Length / 3))
            .OrderBy(guess => guess.distance)
            .FirstOrDefault();

        return nearest.candidate is null ? "" : $" Did you mean \"{nearest.candidate}\"?";
    }

    /// <summary>How many letters must be put in, left out or replaced to turn one word into the other.</summary>
    private static int Distance(string one, string other)
    {
        var row = Enumerable.Range(0, other.Length + 1).ToArray();

        for (var i = 0; i < one.Length; i++)
        {
            var diagonal = row[0]++;

            for (var j = 0; j < other.Length; j++)
            {
                var replaced = diagonal + (char.ToLowerInvariant(one[i]) == char.ToLowerInvariant(other[j]) ? 0 : 1);
                diagonal = row[j + 1];
                row[j + 1] = Math.Min(replaced, Math.Min(diagonal, row[j]) + 1);
            }
        }

        return row[^1];
    }
}
