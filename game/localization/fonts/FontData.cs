namespace Game;

/// <summary>A font with one of its materials. The font is loaded at its first use.</summary>
public sealed class FontData
{
    /// <summary>The name of a file in content/fonts.</summary>
    [Authored] private readonly string fontPath = "";

    /// <summary>The name of the material, such as "Outline"; the plain one has none.</summary>
    [Authored] private readonly string variant = "";

    private Font? loadedFont;
    private Font? _loadedScript;
    private bool _isFailureLogged;

    public TextMaterial? Material => GetFont() is { } font ? font.Variants.FirstOrDefault(material => material.Name == variant) ?? font.DefaultMaterial : null;

    /// <summary>Otherwise the font has no material of that name, and <see cref="Material"/> is its plain one.</summary>
    public bool HasMaterial => Material?.Name == variant;

    public bool IsLoaded => loadedFont is not null;

    /// <summary>The font that adds the letters of the language's script, if there is one.</summary>
    internal string? ScriptPath { get; set; }

    /// <summary>Nothing if a file is missing; that is logged once, and the next call tries again.</summary>
    public Font? GetFont()
    {
        try
        {
            return loadedFont ??= Load(GameStatics.World.Assets);
        }
        catch (ContentException exception)
        {
            if (!_isFailureLogged)
                GameStatics.World.Log.Error($"A font is missing: {exception.Message}");

            _isFailureLogged = true;
            return null;
        }
    }

    public void SetFont(Font asset) => loadedFont = asset;

    /// <summary>Releases only the script's font: all languages share the Latin ones.</summary>
    public void TryUnloadFont()
    {
        if (_loadedScript is not null)
            GameStatics.World.Assets.Release(_loadedScript);

        (loadedFont, _loadedScript) = (null, null);
    }

    /// <summary>Compares by name, so that finding a label's tag loads no font.</summary>
    internal bool Is(Font font, TextMaterial? material) =>
        variant == (material?.Name ?? "") && font.Name == (loadedFont?.Name ?? (ScriptPath is null ? fontPath : $"{fontPath}+{ScriptPath}"));

    private Font Load(Assets assets)
    {
        var font = assets.Get<Font>(fontPath);
        return ScriptPath is null ? font : font.With(_loadedScript = assets.Get<Font>(ScriptPath));
    }
}

/// <summary>The font for one role, such as outlined headings.</summary>
[Authored]
public sealed class FontPreset
{
    public string FontTag { get; init; } = "";

    public FontData FontData { get; init; } = new();
}
