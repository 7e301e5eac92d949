namespace Engine;

/// <summary>A text as it stands in its file, from <c>texts</c> below the content folder.</summary>
public sealed class TextAsset(string text) : Asset
{
    public string Text { get; } = text;
}
