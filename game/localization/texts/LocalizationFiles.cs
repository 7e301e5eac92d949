namespace Game.Entity;

/// <summary>
/// Reads the texts in content/localization. Each file pairs keys with texts: those in the folder "en" make the texts,
/// and "de.json" and its like beside that folder translate them.
/// </summary>
public sealed class LocalizationFiles() : AssetTable(typeof(LocalizationObject))
{
    public const string Folder = "localization";
    public const string EnglishFolder = $"{Folder}/en";

    private readonly Dictionary<string, (LocalizationObject Text, ContentNode Source)> _texts = [];

    protected override void Read()
    {
        var files = FilesIn(Folder).ToLookup(file => file.File.Contains($"{EnglishFolder}/", StringComparison.Ordinal));

        foreach (var entry in files[true].SelectMany(Entries))
            AddEnglish(entry);

        foreach (var file in files[false])
            AddTranslations(file);
    }

    private void AddEnglish(ContentNode entry)
    {
        var text = new LocalizationObject(entry.Key, entry.Text);

        if (_texts.TryAdd(entry.Key, (text, entry)))
            Add(entry.Key, text);
        else
            Report(entry, $"SameCodes=>{entry.Key}, as in {_texts[entry.Key].Source.File}. Use that text, or choose another key.");
    }

    private void AddTranslations(ContentNode file)
    {
        var language = LocalizationSettings.GetLanguageVariant(System.IO.Path.GetFileNameWithoutExtension(file.File));

        if (language == VantrelLanguages.English)
        {
            Report(file, $"English texts belong in {EnglishFolder}/, and a translation is called by its language's code, as de.json is.");
            return;
        }

        // Translations of a text that has been deleted are passed over, so that deleting one takes a single line.
        foreach (var entry in Entries(file))
        {
            if (_texts.TryGetValue(entry.Key, out var known))
                known.Text.Variants.Add(new LocalizationVariation { Language = language, TextVariant = entry.Text });
        }
    }

    private IEnumerable<ContentNode> Entries(ContentNode file)
    {
        foreach (var entry in file.IsObject ? file.Items : [file])
        {
            if (entry.IsText && entry.Key.Length > 0)
                yield return entry;
            else
                Report(entry, """expected keys with texts, as in { "wave_cleared": "WAVE CLEARED" }.""");
        }
    }
}
