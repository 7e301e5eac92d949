/*
 * Runs the text commands against a temporary content folder and compares their exit code, their
 * output and the files they leave behind. Run calls a command as the command line would, and Files
 * takes a snapshot of all localization files, so a test can show that nothing else changed.
 */
using Dev.Texts;
using Game.Core;
using Tests.Content;

namespace Tests.Localisation;

public sealed class TextToolTests : IDisposable
{
    private readonly ContentFolder _folder = TextFolder.Create();

    /// <summary>
    /// Lies beside the localization folder and not in it, so the table never appears in the
    /// snapshots from Files.
    /// </summary>
    private string Csv => Path.Combine(_folder.Path, "texts.csv");

    [Fact]
    public void An_export_that_is_imported_changes_nothing()
    {
        var before = Files();
        Run("export", Csv);

        Assert.Equal(
            ["code,max_length,en,ar,de,fr,hi,it,jp,ko,pt,ru,sp,tr,zh", "\"wood\",\"4\",\"Wood\",\"\",\"Holz\",\"\",\"\",\"\",\"木材\",\"\",\"\",\"\",\"\",\"\",\"\""],
            File.ReadLines(Csv).Take(2));
        // The three texts are "wood", "kills" and "odd". The line breaks and quotes of "odd" have
        // to survive the way out and back for the files to stay the same.
        Assert.Equal((0, "3 texts were read, and 0 files changed."), Run("import", Csv));
        Assert.Equal(before, Files());
    }

    [Fact]
    public void An_import_changes_only_the_rows_and_columns_that_it_has()
    {
        var before = Files();
        // The French cell holds doubled quotes, a comma and a line break, and a blank line
        // follows. There is no Japanese column, so jp.json must stay as it is.
        File.WriteAllText(Csv, "code,en,de,fr\nwood,Timber,,\"Du \"\"bois\"\",\nsec\"\n\nkills,,{0}/{1},\niron,Iron,Eisen,\n");
        Assert.Equal(0, Run("import", Csv).Code);

        var after = Files();
        // Only the word itself is replaced, so the comments and the layout of yard.json remain.
        Assert.Equal(before["yard.json"].Replace("\"Wood\"", "\"Timber\""), after["yard.json"]);
        Assert.Equal(before["jp.json"], after["jp.json"]);
        Assert.Equal("{\n  \"wood\": \"Du \\\"bois\\\",\\nsec\",\n}\n", after["fr.json"]);
        Assert.Contains("\"iron\": \"Iron\"", after["imported.json"]);
        Assert.Contains("\"kills\": \"{0}/{1}\"", after["de.json"]);
        // The empty German cell leaves "wood" without a translation, although de.json held "Holz"
        // before.
        Assert.Equal((0, "\"wood\": \"Timber\","), Run("missing", "de"));
    }

    [Theory]
    [InlineData("code,en,xx\n", 1, "\"xx\" is none of")]
    [InlineData("key,en\n", 1, "the first column")]
    [InlineData("code,de\nwood,\"Bau\nholz\"\nkills,{0}\n", 4, "other placeholders")]
    [InlineData("code,de\nwood,Bauholz\nodd,\"never\nclosed\n", 3, "never closed")]
    [InlineData("code,de\nwood,Bauholz\nodd,a \"b\" c\n", 3, "has to stand in quotes")]
    [InlineData("code,de\nwood,Bauholz\n\nodd,a,b\n", 4, "3 cells")]
    [InlineData("code,de\nwood,Bauholz\nwood,Wald\n", 3, "has a row already")]
    [InlineData("code,de\nwood,Bauholz\niron,Eisen\n", 3, "no English text")]
    public void A_bad_file_is_refused_with_its_line(string csv, int line, string problem)
    {
        var before = Files();
        File.WriteAllText(Csv, csv);
        var (code, output) = Run("import", Csv);

        Assert.Equal(1, code);
        Assert.StartsWith($"{Csv}:{line}: ", output);
        Assert.Contains(problem, output);
        // Several cases have a valid row before the bad one, and even that must not be written.
        Assert.Equal(before, Files());
    }

    [Fact]
    public void Characters_are_listed_by_script_in_both_cases()
    {
        _folder.With("localization/ru.json", """{ "wood": "Да, 2!" }""");
        var output = Run("characters").Output;

        Assert.Contains("Cyrillic Characters:\n  А Д а д \n", output.ReplaceLineEndings("\n"));
        // 消 isn't listed, as its key has no English text.
        Assert.Contains("Japanese Characters:\n中 (U+4E2D) 体 (U+4F53) 木 (U+6728) 材 (U+6750) ! (U+0021) ", output);
    }

    public void Dispose()
    {
        _folder.Dispose();
        GameStatics.Reset();
    }

    private (int Code, string Output) Run(params string[] arguments)
    {
        var output = new StringWriter();
        // The tuple is evaluated from left to right, so the command has finished writing before
        // the output is read.
        return (TextCommands.Run(arguments, TextFolder.Options(_folder), output), output.ToString().Trim());
    }

    /// <summary>
    /// Keyed by bare file name, so two files of the same name in different folders would throw.
    /// </summary>
    private Dictionary<string, string> Files() => Directory
        .GetFiles(Path.Combine(_folder.Path, "localization"), "*", SearchOption.AllDirectories)
        .ToDictionary(file => Path.GetFileName(file), File.ReadAllText);
}
