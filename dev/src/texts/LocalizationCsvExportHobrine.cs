using System.Globalization;
using CsvHelper;
using CsvHelper.Configuration;

namespace Dev.Texts;

/// <summary>Writes texts as CSV: a plain header, then a row of quoted cells for each key. A missing translation is an empty cell.</summary>
public sealed class LocalizationCsvExportHobrine
{
    public static LocalizationCsvExportHobrine Instance { get; } = new();

    /// <summary>Returns the file's path.</summary>
    public string ExportToCSV(CSVDataForExportHobrine exportData)
    {
        var (settings, path) = exportData;
        var codes = settings.LanguageSequence.Split(',');
        var text = new StringWriter();
        text.WriteLine($"{settings.KeyCodeCSVKeysSequence},{settings.MaxLengthCSVKeysSequence},{settings.LanguageSequence}");

        using (var csv = new CsvWriter(text, new CsvConfiguration(CultureInfo.InvariantCulture) { ShouldQuote = _ => true, NewLine = Environment.NewLine }))
        {
            foreach (var row in settings.LocalizationObjectsList)
            {
                csv.WriteField(row.Key);

                // The length of a new English text would read as a limit to its translators.
                csv.WriteField(row.Variants.Count == 0 ? "" : $"{row.GetMaxLength()}");

                foreach (var code in codes)
                    csv.WriteField(row.TryGetLocalization(LocalizationSettings.GetLanguageVariant(code), getDefault: false).Text);

                csv.NextRecord();
            }
        }

        if (Directory.Exists(path))
            path = Path.Combine(path, NameAt(GameStatics.Now));

        File.WriteAllText(path, text.ToString());
        return path;
    }

    private static string NameAt(DateTime now) => $"CSVLocalization_{now.Hour}{now.Minute}{now.Second}{now.Month}{now.Year}.csv";
}

/// <param name="FileSavePath">A file, or a folder in which the file is named after the time.</param>
public sealed record CSVDataForExportHobrine(LocalizationSettings Settings, string FileSavePath);
