namespace Game.Entity;

/// <summary>What a label is to show. Without a font, the label keeps its own.</summary>
public sealed record LocalizationSetData(string Text, FontData? FontData = null)
{
    /// <param name="format">Stands around the text, which is {0}.</param>
    public void Setup(Label text, string? format = null)
    {
        var words = string.IsNullOrEmpty(format) ? Text : Placeholders.Fill(format, [Text]);

        if (FontData?.GetFont() is { } font)
            (text.Font, text.Material) = (font, FontData.Material ?? font.DefaultMaterial);

        text.Text = words;
    }
}
