using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Engine;

/// <summary>
/// Opens the fonts in content/fonts. The file fonts.json there names the fallback fonts in the order in which they are
/// tried, the bold companion of each font, and the material variants that every font gets.
/// </summary>
internal sealed class FontLibrary
{
    private readonly World _world;
    private readonly string _folder;
    private readonly Dictionary<string, FontFace> _faces = [];
    private readonly Dictionary<int, FontFace> _lenders = [];
    private readonly HashSet<string> _unreadable = [];
    private FontList? _settings;
    private Font? _standard;

    public FontLibrary(World world)
    {
        _world = world;
        _folder = Path.Combine(world.Options.ContentFolder, "fonts");
        world.Assets.AddKind("fonts", [".ttf", ".otf"], Load);
    }

    /// <summary>Shared by everything that shapes text; all of it runs on the main thread.</summary>
    public Buffer Buffer { get; } = new();

    /// <summary>For labels that name no font.</summary>
    public Font Standard => _standard ??= _world.Assets.Get<Font>(Settings.Standard);

    private FontList Settings => _settings ??= FontList.Read(Path.Combine(_folder, "fonts.json"));

    /// <summary>The face that shows a character: the font's own, its script's, a fallback font's, one of the system, or the font's own box.</summary>
    public FontFace FaceFor(int codepoint, FontFace wanted, FontFace? script)
    {
        if (wanted.Has(codepoint))
            return wanted;

        if (script is not null && script.Has(codepoint))
            return script;

        if (!_lenders.TryGetValue(codepoint, out var lender))
            _lenders.Add(codepoint, lender = FallbackFor(codepoint) ?? SystemFaceFor(codepoint) ?? wanted);

        return lender;
    }

    /// <summary>The first fallback font that has a character. A file that can't be read is logged once and passed over.</summary>
    public FontFace? FallbackFor(int codepoint)
    {
        foreach (var name in Settings.Fallbacks.Where(name => !_unreadable.Contains(name)))
        {
            try
            {
                if (Face(Path.Combine(_folder, name)) is var face && face.Has(codepoint))
                    return face;
            }
            catch (ContentException exception)
            {
                _unreadable.Add(name);
                _world.Log.Error(exception.Message);
            }
        }

        return null;
    }

    public Font Load(string file)
    {
        var name = Path.GetFileNameWithoutExtension(file);
        var font = new Font(this, Face(file), Settings.CreateMaterials()) { Name = name };
        font.Bold = Settings.Bold.TryGetValue(name, out var bold) && bold != name ? _world.Assets.Get<Font>(bold) : font;
        return font;
    }

    private FontFace Face(string file)
    {
        if (!_faces.TryGetValue(file, out var face))
        {
            var typeface = SKTypeface.FromFile(file) ?? throw new ContentException($"{file} is no font that can be read.");
            _faces.Add(file, face = new FontFace(_faces.Count, typeface));
        }

        return face;
    }

    private FontFace? SystemFaceFor(int codepoint)
    {
        if (SKFontManager.Default.MatchCharacter(codepoint) is not { } typeface)
            return null;

        var key = $"system {typeface.FamilyName} {typeface.FontWeight}";

        if (!_faces.TryGetValue(key, out var lender))
            _faces.Add(key, lender = new FontFace(_faces.Count, typeface));

        return lender;
    }
}
