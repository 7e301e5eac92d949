namespace Game.UI;

/// <summary>One state of an image: a sprite, written as its bare name, or the colours of a box. What is left out stays as it is.</summary>
[Authored]
public sealed class ImageLook
{
    [MainValue]
    public Sprite? Sprite { get; init; }

    public Color? Color { get; init; }

    public Color? LipColor { get; init; }

    public Color? Highlight { get; init; }

    public void ApplyTo(Image image)
    {
        image.Sprite = Sprite ?? image.Sprite;
        image.Color = Color ?? image.Color;
        image.LipColor = LipColor ?? image.LipColor;
        image.Highlight = Highlight ?? image.Highlight;
    }
}
