/*
 * Gathers the keys of the content's texts into a set and reports each label component whose key is
 * not in it.
 */
namespace Game.Entity;

/// <summary>Each <see cref="LocalizationSelfInitializer"/> names a text that exists.</summary>
public sealed class KnownKeysRule : IContentRule
{
    public void Check(AllContent content, ContentCheck check)
    {
        var keys = content.Assets<LocalizationObject>().Select(text => text.Key).ToHashSet();

        // A label without a key has the empty one, which no text file can supply, so it is
        // reported too.
        foreach (var label in content.Everywhere<LocalizationSelfInitializer>().Where(label => !keys.Contains(label.Key)))
            check.Report(label, "key", $"there is no text \"{label.Key}\" in {LocalizationFiles.EnglishFolder}. Write it there.");
    }
}
