namespace Engine;

/// <summary>What tags change about a passage. Nothing set means: like the label.</summary>
internal readonly record struct TextStyle(Color? Color, float SizeFactor, bool IsBold, bool IsItalic, Sprite? Icon)
{
    /// <summary>The size of an icon among letters, as a fraction of the font size.</summary>
    public const float IconHeight = 1.15f;

    public static TextStyle Plain => new(null, 1, false, false, null);
}
