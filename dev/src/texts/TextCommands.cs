/*
 * Runs one command on the game's texts and returns a number: 0 when it is done, 1 for findings or
 * a caught failure, 2 for arguments that fit no command. The public overloads lead to the private
 * one, which picks the command by the shape of the arguments and works on the settings of
 * Localization.Instance once GameStatics.Start has run. Import alone changes content, through
 * TextFileWriter.
 */
namespace Dev.Texts;

/// <summary>The commands of <c>dev/texts</c>.</summary>
public static class TextCommands
{
    private const string Help =
        """
        dev/texts export FILE    writes all texts as CSV, a row for each key and a column for each language
        dev/texts import FILE    reads them back; columns and rows that are left out stay as they are
        dev/texts missing CODE   prints the lines that content/localization/CODE.json lacks, in English
        dev/texts check          finds missing keys, translations and glyphs, wrong placeholders, and overflowing texts
        dev/texts characters     lists the characters that each script's font needs
        """;

    public static int Run(string[] arguments) => Run(arguments, DevWorld.Options with { ExtraContentFolder = null }, Console.Out);

    public static int Run(string[] arguments, WorldOptions options, TextWriter output)
    {
        using var world = new World(options);
        // Hooked up before the start, so that messages logged while starting are shown too. The
        // characters command writes only to the log and needs this to reach the output.
        world.Log.Written += (_, text, _) => output.WriteLine(text);
        GameStatics.Start(world);

        try
        {
            return Run(arguments, world, output);
        }
        catch (Exception exception) when (exception is ContentException or IOException or InvalidDataException or UnauthorizedAccessException)
        {
            output.WriteLine(exception.Message);
            return 1;
        }
    }

    private static int Run(string[] arguments, World world, TextWriter output)
    {
        var settings = Localization.Instance.Settings;

        switch (arguments)
        {
            case ["export", var file]:
                var written = LocalizationCsvExportHobrine.Instance.ExportToCSV(new CSVDataForExportHobrine(settings, file));
                output.WriteLine($"{settings.LocalizationObjectsList.Count} texts are in {written}.");
                return 0;

            case ["import", var file]:
                // Copied before the import, so that the union starts from the texts listed until
                // then. Save needs each key once, as it builds a dictionary by key.
                var texts = settings.LocalizationObjectsList.ToList();
                var imported = LocalizationCsvImportHobrine.Instance.ImportFromCSV(new CSVDataForImportHobrine(settings, file));
                var changed = new TextFileWriter(world.Options.ContentFolder).Save([.. texts.Union(imported)]);
                output.WriteLine($"{imported.Count} texts were read, and {changed} files changed.");
                return 0;

            // The var pattern only names the language; the English case falls through to the help
            // and returns 2.
            case ["missing", var code] when LocalizationSettings.GetLanguageVariant(code) is var language and not VantrelLanguages.English:
                foreach (var text in settings.LocalizationObjectsList.Where(text => text.Find(language) is null))
                    output.WriteLine(TextFileWriter.Line(text.Key, text.DefaultVariant.TextVariant));

                return 0;

            case ["check"]:
                var audit = new TextAudit(world);
                // The list runs both audits once; a lazy query would run them again for the count.
                var findings = audit.Mistakes().Concat(audit.Untranslated()).ToList();
                findings.ForEach(output.WriteLine);
                output.WriteLine($"{findings.Count} findings.");
                return findings.Count == 0 ? 0 : 1;

            case ["characters"]:
                new UniqueCharacterExtractor(settings, world.Log).ShowSymbolGroupByLanguageGroup();
                return 0;

            default:
                output.WriteLine(Help);
                output.WriteLine($"The codes are {settings.LanguageSequence}.");
                // No arguments count as asking for help; "export" without a file matches no case
                // and gives 2.
                return arguments.Length == 0 ? 0 : 2;
        }
    }
}
