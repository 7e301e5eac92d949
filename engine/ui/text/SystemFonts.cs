using SkiaSharp;

namespace Engine;

/// <summary>Font files outside the content folder.</summary>
public static class SystemFonts
{
    /// <summary>The font files that are installed, in alphabetical order.</summary>
    public static IReadOnlyList<string> Paths() => [.. new[] { Environment.GetFolderPath(Environment.SpecialFolder.Fonts), "/usr/share/fonts", "/System/Library/Fonts" }
        .Where(Directory.Exists)
        .SelectMany(folder => Directory.EnumerateFiles(folder, "*", new EnumerationOptions { RecurseSubdirectories = true }))
        .Where(file => Path.GetExtension(file) is ".ttf" or ".otf" or ".ttc")
        .Order(StringComparer.Ordinal)];

    /// <summary>Nothing if the file is no font.</summary>
    public static string? FamilyOf(string file)
    {
        using var typeface = SKTypeface.FromFile(file);
        return typeface?.FamilyName;
    }

    /// <summary>Nothing if the file is no font.</summary>
    public static Font? Open(World world, string file) => FamilyOf(file) is null ? null : world.Ui.Fonts.Load(file);
}
