using System.Numerics;

namespace Engine;

public enum FillKind
{
    /// <summary>A bar that grows from the left and keeps its round end.</summary>
    FromLeft,

    FromRight,

    FromBottom,

    /// <summary>A pie that grows clockwise from the top. It needs a sprite.</summary>
    Clockwise,
}

[Flags]
public enum Sides
{
    None = 0,
    Left = 1,
    Right = 2,
    Top = 4,
    Bottom = 8,
}

/// <summary>A picture, or without one a rounded box that can have a lip below and a highlight on top.</summary>
public class Image : Graphic
{
    private float _fill = 1;

    [Authored]
    public Sprite? Sprite { get; set; }

    /// <summary>The part of the picture that is shown, from 0 to 1; anything else is clamped.</summary>
    [Authored]
    public float Fill
    {
        get => _fill;
        set => _fill = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
    }

    [Authored]
    public FillKind FillKind { get; set; }

    /// <summary>Fits the picture into the rectangle without changing its shape.</summary>
    [Authored]
    public bool KeepsShape { get; set; } = true;

    /// <summary>The radius of the box's corners. One larger than half the box makes a pill or a disc.</summary>
    [Authored]
    public float Radius { get; set; }

    /// <summary>Sides whose corners stay square, to fit other boxes.</summary>
    [Authored]
    public Sides Flat { get; set; }

    /// <summary>Draws only the frame of the box, so thick.</summary>
    [Authored]
    public float Line { get; set; }

    /// <summary>How far the box's lower edge is seen below its rectangle.</summary>
    [Authored]
    public float Lip { get; set; }

    [Authored]
    public Color LipColor { get; set; } = Color.Black;

    /// <summary>A bright line below the upper edge, as on buttons.</summary>
    [Authored]
    public Color Highlight { get; set; } = Color.Clear;

    public override Vector2 PreferredSize => Sprite?.Size ?? Rect.Size;

    internal override void Paint(UiPainter painter)
    {
        if (Fill <= 0)
            return;

        if (Sprite is not null)
            PaintPicture(painter, Sprite);
        else
            PaintBox(painter);
    }

    private void PaintPicture(UiPainter painter, Sprite sprite)
    {
        var area = Rect.Area;

        if (KeepsShape)
        {
            var scale = area.Size / sprite.Size;
            var size = sprite.Size * Math.Min(scale.X, scale.Y);
            area = new UiArea(area.Centre - (size / 2), size);
        }

        if (FillKind == FillKind.Clockwise && Fill < 1)
            painter.Slice(sprite, area, Color, Fill);
        else
            painter.Picture(sprite, area, Color, Part.Min, Part.Max);
    }

    private void PaintBox(UiPainter painter)
    {
        var whole = Rect.Area;
        var area = new UiArea(whole.Min + (whole.Size * Part.Min), whole.Size * Part.Size);

        if (Lip > Rect.Parts.Sink)
            painter.Lip(area, Radius, Lip - Rect.Parts.Sink, LipColor.WithAlpha(LipColor.A * Alpha), Alpha >= 1);

        painter.Box(area, Radius, Color, Line, Flat);

        if (Highlight.A > 0)
            painter.Box(new UiArea(new Vector2(area.Min.X + 10, area.Max.Y - 9), new Vector2(area.Size.X - 20, 4)), 2, Highlight.WithAlpha(Highlight.A * Alpha));
    }

    private UiArea Part => FillKind switch
    {
        FillKind.FromRight => new UiArea(new Vector2(1 - Fill, 0), new Vector2(Fill, 1)),
        FillKind.FromBottom => new UiArea(Vector2.Zero, new Vector2(1, Fill)),
        FillKind.FromLeft => new UiArea(Vector2.Zero, new Vector2(Fill, 1)),
        _ => new UiArea(Vector2.Zero, Vector2.One),
    };
}
