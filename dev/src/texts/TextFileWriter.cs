using System.Text;
using System.Text.Json;

namespace Dev.Texts;

/// <summary>
/// Writes texts back to content/localization. English texts are changed where they stand, so that comments stay; a
/// translation's file is written anew. A file whose texts are the same is not touched.
/// </summary>
internal sealed class TextFileWriter(string contentFolder)
{
    private static readonly JsonReaderOptions Lenient = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    private readonly string _englishFolder = Path.Combine(contentFolder, LocalizationFiles.EnglishFolder);

    public static string Line(string key, string text) => $"  {Quote(key)}: {Quote(text)},";

    /// <summary>Returns how many files have changed.</summary>
    public int Save(IReadOnlyList<LocalizationObject> texts)
    {
        var files = new Dictionary<string, string>();
        var keys = texts.Select(text => text.Key).ToHashSet();
        PlanEnglish(texts, files);

        foreach (var language in LocalizationSettings.Languages.Where(language => language != VantrelLanguages.English))
        {
            var path = Path.Combine(contentFolder, LocalizationFiles.Folder, $"{LocalizationSettings.GetLanguageVariant(language)}.json");
            var wanted = texts.Where(text => text.Find(language) is not null).Select(text => (text.Key, text.Find(language)!.TextVariant)).ToList();

            // Translations of deleted texts are no reason to write a file, but they go when it is written.
            if (!wanted.ToHashSet().SetEquals(Entries(Read(path)).Where(entry => keys.Contains(entry.Key)).Select(entry => (entry.Key, entry.Text))))
                files[path] = Whole(wanted);
        }

        // All are on the disk before the first one replaces its old file.
        try
        {
            foreach (var (path, text) in files)
                File.WriteAllText($"{path}.new", text);

            foreach (var path in files.Keys)
                File.Move($"{path}.new", path, overwrite: true);
        }
        finally
        {
            foreach (var path in files.Keys.Where(path => File.Exists($"{path}.new")))
                File.Delete($"{path}.new");
        }

        return files.Count;
    }

    private void PlanEnglish(IReadOnlyList<LocalizationObject> texts, Dictionary<string, string> files)
    {
        var imported = Path.Combine(_englishFolder, "imported.json");
        var english = texts.ToDictionary(text => text.Key, text => text.DefaultVariant.TextVariant);
        var placed = new HashSet<string>();

        foreach (var path in Directory.EnumerateFiles(_englishFolder, "*.json", SearchOption.AllDirectories))
        {
            var bytes = Read(path);

            // From the end, so that the places of the earlier texts stay valid.
            foreach (var (key, text, place) in Entries(bytes).AsEnumerable().Reverse())
            {
                placed.Add(key);

                if (english[key] == text)
                    continue;

                bytes = [.. bytes[..place.Start], .. Encoding.UTF8.GetBytes(Quote(english[key])), .. bytes[place.End..]];
                files[path] = Encoding.UTF8.GetString(bytes);
            }
        }

        if (texts.Select(text => text.Key).Except(placed).ToList() is { Count: > 0 } added)
            files[imported] = Whole(Entries(Read(imported)).Select(entry => entry.Key).Concat(added).Select(key => (key, english[key])));
    }

    private static byte[] Read(string path) => Encoding.UTF8.GetBytes(File.Exists(path) ? File.ReadAllText(path) : "{}");

    private static List<(string Key, string Text, Range Place)> Entries(byte[] file)
    {
        var entries = new List<(string, string, Range)>();
        var reader = new Utf8JsonReader(file, Lenient);

        while (reader.Read())
        {
            if (reader.TokenType == JsonTokenType.PropertyName && reader.GetString() is { } key && reader.Read())
                entries.Add((key, reader.GetString()!, (int)reader.TokenStartIndex..(int)reader.BytesConsumed));
        }

        return entries;
    }

    private static string Whole(IEnumerable<(string Key, string Text)> entries) => $"{{\n{string.Concat(entries.Select(entry => $"{Line(entry.Key, entry.Text)}\n"))}}}\n";

    private static string Quote(string text) => $"\"{JsonEncodedText.Encode(text, System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping)}\"";
}
