/*
 * Turns a CSV file into localization objects in two stages, so that a mistake anywhere leaves the
 * settings as they were. First the file is parsed into rows that remember their line, the header
 * is mapped to languages, and each further row is checked and built into an object of its own.
 * Only when all rows have passed are the results copied into the texts that the settings know.
 * Failed checks go through Row.Demand, which throws.
 */
using System.Globalization;
using CsvHelper;
using CsvHelper.Configuration;

namespace Dev.Texts;

/// <summary>
/// Reads texts from CSV. The header names the languages. An empty cell deletes a translation, but an empty English cell
/// keeps the English text.
/// </summary>
public sealed class LocalizationCsvImportHobrine
{
    public static LocalizationCsvImportHobrine Instance { get; } = new();

    /// <summary>Changes the known texts and makes the new ones, in memory. Returns both, in the file's order.</summary>
    /// <exception cref="InvalidDataException">The file has a mistake, whose line is named. No text has changed.</exception>
    public List<LocalizationObject> ImportFromCSV(CSVDataForImportHobrine importData)
    {
        var (settings, path, _) = importData;

        if (Directory.Exists(path))
            path = Directory.EnumerateFiles(path, "*.csv").Order().FirstOrDefault();

        // No CSV file in the folder, or no filled row in the file, gives an empty list instead of
        // an error.
        if (path is null || ReadRows(path, importData.Spliter) is not [var header, .. var rows])
            return [];

        var columns = ReadHeader(header, settings);
        var keys = new HashSet<string>();
        // ToList runs the checks of all rows here, before the first known text is changed below. A
        // lazy query would mix checking with changing.
        var texts = rows.Select(row => ReadText(row, header, columns, settings, keys)).ToList();

        return texts.ConvertAll(text =>
        {
            // A new key yields the object just built, which is returned but not added to the
            // settings here.
            var target = settings.Find(text.Key) ?? text;
            target.SetDefaultVariant(text.DefaultVariant);
            target.SetVariants(text.Variants);
            return target;
        });
    }

    private static List<Row> ReadRows(string path, string separator)
    {
        var rows = new List<Row>();
        // Blank lines have to come through as records, or the line numbers counted below would be
        // off; the filter on empty cells drops them afterwards.
        var format = new CsvConfiguration(CultureInfo.InvariantCulture) { Delimiter = separator, IgnoreBlankLines = false };
        using var parser = new CsvParser(new StreamReader(path), format);

        for (var line = 1; parser.Read(); line = parser.RawRow + 1)
        {
            var row = new Row(path, line, []);
            // Closed quotes come in pairs and a doubled one adds two, so an odd count means that
            // one is open and has swallowed what follows.
            row.Demand(parser.RawRecord.Count('"') % 2 == 0, "a quote is never closed.");
            // The reader puts this character in place of bytes that it can't decode.
            row.Demand(!parser.RawRecord.Contains('\uFFFD'), "this is no text in UTF-8. Save the file anew as UTF-8.");

            try
            {
                // Reading Record is what raises BadDataException, so it stays inside the try.
                if (parser.Record is { } cells && cells.Any(cell => cell.Length > 0))
                    rows.Add(row with { Cells = cells });
            }
            catch (BadDataException)
            {
                row.Demand(false, "a cell with a quote in it has to stand in quotes, with its own doubled.");
            }
        }

        return rows;
    }

    /// <summary>The language of each column of texts, by its index.</summary>
    private static Dictionary<int, VantrelLanguages> ReadHeader(Row header, LocalizationSettings settings)
    {
        header.Demand(header.Cells[0] == settings.KeyCodeCSVKeysSequence, $"the first column has to be \"{settings.KeyCodeCSVKeysSequence}\".");
        var columns = new Dictionary<int, VantrelLanguages>();

        // Index comes before Skip and Where, so each number still fits the cells of a row: with
        // the length column at 1, the next language has 2.
        foreach (var (index, code) in header.Cells.Index().Skip(1).Where(cell => cell.Item != settings.MaxLengthCSVKeysSequence))
        {
            var language = LocalizationSettings.GetLanguageVariant(code);
            // The code must survive the way to a language and back, which catches codes that the
            // lookup doesn't know.
            header.Demand(LocalizationSettings.GetLanguageVariant(language) == code, $"\"{code}\" is none of {settings.LanguageSequence}.");
            header.Demand(!columns.ContainsValue(language), $"there are two columns \"{code}\".");
            columns.Add(index, language);
        }

        return columns;
    }

    private static LocalizationObject ReadText(Row row, Row header, Dictionary<int, VantrelLanguages> columns, LocalizationSettings settings, HashSet<string> keys)
    {
        var key = row.Cells[0];
        // This comes before the cells are looked up by column index, which a short row would
        // overrun.
        row.Demand(row.Cells.Length == header.Cells.Length, $"there are {row.Cells.Length} cells, but {header.Cells.Length} columns.");
        row.Demand(key.Length > 0, "the key is empty.");
        row.Demand(keys.Add(key), $"\"{key}\" has a row already.");

        var known = settings.Find(key);
        // Empty cells are left out here, and that is how a translation gets deleted.
        var cells = columns.Where(column => row.Cells[column.Key].Length > 0).ToDictionary(column => column.Value, column => row.Cells[column.Key]);
        // English becomes the default text, not a variant. Without a filled cell the known English
        // stays.
        var english = cells.Remove(VantrelLanguages.English, out var written) ? written : known?.DefaultVariant.TextVariant;
        row.Demand(english is not null, $"\"{key}\" is new and has no English text.");
        row.Demand(known is null || Placeholders.Match(english!, known.DefaultVariant.TextVariant), $"\"{key}\" has other placeholders than the game fills.");

        var text = new LocalizationObject(key, english!);
        // Languages without a column in the file keep their translations; those with one get only
        // what the row holds.
        text.Variants.AddRange(known?.Variants.Where(variant => !columns.ContainsValue(variant.Language)) ?? []);

        foreach (var (language, translation) in cells)
        {
            // Compared with the English text as it will be after the import, not with the old one.
            row.Demand(Placeholders.Match(translation, english!), $"the {language} text of \"{key}\" has other placeholders than the English one.");
            text.Variants.Add(new LocalizationVariation { Language = language, TextVariant = translation });
        }

        return text;
    }

    /// <param name="Line">Where the row begins; its cells may hold line ends.</param>
    private sealed record Row(string File, int Line, string[] Cells)
    {
        public void Demand(bool condition, string problem)
        {
            if (!condition)
                throw new InvalidDataException($"{File}:{Line}: {problem} Nothing was imported.");
        }
    }
}

/// <param name="CSVFullPath">A file, or a folder whose first CSV file is read.</param>
public sealed record CSVDataForImportHobrine(LocalizationSettings Settings, string CSVFullPath, string Spliter = ",");
