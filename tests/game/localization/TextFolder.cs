/*
 * Builds a small content folder for the localization tests and the world options that read from
 * it. The caller owns the folder and has to dispose of it.
 */
using Engine;
using Tests.Content;

namespace Tests.Localisation;

/// <summary>A content folder with the game's languages and fonts, and a few texts of its own.</summary>
public static class TextFolder
{
    public static ContentFolder Create()
    {
        var (folder, real) = (new ContentFolder(), new WorldOptions().ContentFolder);

        // Copies only the files directly in each of these folders and keeps their relative paths,
        // so that they are found under the same names.
        foreach (var file in new[] { "fonts", "icons/flags", "data/localization" }.SelectMany(part => Directory.GetFiles(Path.Combine(real, part))))
        {
            var copy = Path.Combine(folder.Path, Path.GetRelativePath(real, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }

        // The texts include awkward cases: comments, a trailing comma, quotes, mixed line breaks,
        // outer spaces and a Japanese key that English lacks.
        return folder
            .With("localization/en/yard.json", """
                // Things in the yard.
                {
                  "wood": "Wood", // Not a forest.
                  "kills": "{0} of {1}",
                  "odd": "\"Run\", he said,\r\nand ran\n \"far\"",
                }
                """)
            .With("localization/de.json", """{ "wood": "Holz", "kills": "{0} von {1}", "odd": " „Lauf“;\r\"weg\" " }""")
            .With("localization/jp.json", """{ "deleted": "消", "wood": "木材", "kills": "{1}体中{0}体" }""");
    }

    /// <summary>
    /// Without the extra folder, nothing outside the given one can add texts.
    /// </summary>
    public static WorldOptions Options(ContentFolder folder) => DevWorld.Options with { ContentFolder = folder.Path, ExtraContentFolder = null };
}
