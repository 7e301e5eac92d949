/*
 * Reads the game's sources as text and checks that folders do not name classes of folders
 * forbidden to them. Directions turns table rows of ARCHITECTURE.md into test cases. For each, the
 * test gathers the names declared solely in the forbidden folders and looks for them in the code
 * of the using folders. Sources is read once and shared by the cases.
 */
using System.Text.RegularExpressions;
using Engine;

namespace Tests;

/// <summary>Holds the sources to the table of directions in ARCHITECTURE.md.</summary>
public sealed partial class ArchitectureTests
{
    private static readonly string Root = Path.GetDirectoryName(new WorldOptions().ContentFolder)!;

    /// <summary>
    /// Comments and strings are cut out, so a class mentioned only there is no breach.
    /// </summary>
    private static readonly Lazy<List<(string Path, string Code)>> Sources = new(() =>
    [
        .. from file in Directory.EnumerateFiles(Path.Combine(Root, "game"), "*.cs", SearchOption.AllDirectories)
           let path = Path.GetRelativePath(Path.Combine(Root, "game"), file).Replace('\\', '/')
           where !path.StartsWith("bin/") && !path.StartsWith("obj/")
           select (path, CommentOrText().Replace(File.ReadAllText(file), "")),
    ]);

    public static TheoryData<string, string> Directions =>
    [
        .. Row().Matches(File.ReadAllText(Path.Combine(Root, "ARCHITECTURE.md"))).Select(row => (row.Groups["users"].Value, row.Groups["unused"].Value)),
    ];

    [Theory]
    [MemberData(nameof(Directions))]
    public void Folders_never_name_the_classes_that_the_page_forbids_them(string users, string unused)
    {
        // A name that several folders declare, each in its own namespace, tells nothing.
        var forbidden = Sources.Value
            .SelectMany(source => Declaration().Matches(source.Code).Select(type => (Name: type.Groups["name"].Value, source.Path)))
            .GroupBy(type => type.Name)
            .Where(types => types.All(type => LiesIn(type.Path, unused)))
            .Select(types => types.Key)
            .ToHashSet();

        var breaches = from source in Sources.Value
                       where LiesIn(source.Path, users)
                       from name in Name().Matches(source.Code).Select(name => name.Value).Distinct()
                       where forbidden.Contains(name)
                       select $"{source.Path} names {name}";

        // Without any forbidden name the next assertion would pass and prove nothing, for instance
        // after a folder was renamed.
        Assert.NotEmpty(forbidden);
        Assert.True(!breaches.Any(), string.Join('\n', breaches));
    }

    /// <summary>
    /// The slash ends the prefix at a whole folder: ui holds ui/A.cs but not ui_kit/A.cs.
    /// </summary>
    private static bool LiesIn(string path, string folders) => folders.Split(' ').Any(folder => path.StartsWith($"{folder.Trim('`')}/"));

    /// <summary>
    /// Both cells must consist of folder names in backticks, so rows of plain words or dashes do
    /// not match.
    /// </summary>
    [GeneratedRegex(@"^\| (?<users>(`[a-z_/]+` ?)+) \| (?<unused>(`[a-z_/]+` ?)+) \|", RegexOptions.Multiline)]
    private static partial Regex Row();

    [GeneratedRegex(@"//.*|""([^""\\\n]|\\.)*""")]
    private static partial Regex CommentOrText();

    /// <summary>
    /// Anchored to the start of a line, so indented nested types are not collected.
    /// </summary>
    [GeneratedRegex(@"^(public|internal) (\w+ )*(class|interface|record|struct|enum) (?<name>[A-Z]\w+)", RegexOptions.Multiline)]
    private static partial Regex Declaration();

    /// <summary>A class name of several words, unless it declares a property. Single words are too often members' names as well.</summary>
    [GeneratedRegex(@"(?<![.\w])[A-Z]+[a-z]+[A-Z]\w*\b(?! \{ get)")]
    private static partial Regex Name();
}
