using System.Numerics;

namespace Engine;

/// <summary>
/// A text. Passages between <c>&lt;b&gt;</c>, <c>&lt;i&gt;</c>, <c>&lt;color=#FFC02E&gt;</c> or <c>&lt;size=80%&gt;</c> and
/// the closing tag look different, and <c>&lt;icon=gem&gt;</c> sets a sprite among the letters.
/// </summary>
public sealed class Label : Graphic, IArranged, IChecked
{
    private readonly record struct Setting(string Text, Font? Font, float Size, float LineSpacing, float Width, float SmallestSize);

    private TextLayout? _layout;
    private Setting _set;
    private Font? _font;
    private TextMaterial? _material;
    private string _variant = "";
    private Vector2 _room;

    [Authored]
    public string Text { get; set; } = "";

    /// <summary>Content names it by its file: "Roboto-Black". Without one, the label has the standard font.</summary>
    [Authored]
    public Font? Font
    {
        get => _font;
        set
        {
            // A material belongs to its font; the new one has its own of the same name.
            if (_material == FontOrDefault.Find(Variant))
                _material = null;

            _font = value;
        }
    }

    /// <summary>The font in which the text is set.</summary>
    public Font FontOrDefault => Font ?? World.Ui.Fonts.Standard;

    /// <summary>The look of the letters, one of the font's materials.</summary>
    public TextMaterial Material
    {
        get => _material ??= FontOrDefault.Material(Variant);
        set => (_material, _variant) = (value, value.Name);
    }

    /// <summary>Chooses the material by its name, such as "Outline"; the font's default one has none.</summary>
    [Authored]
    public string Variant
    {
        get => _variant;
        set => (_material, _variant) = (null, value);
    }

    [Authored]
    public float FontSize { get; set; } = 24;

    /// <summary>Shrinks a text that is too long for its rectangle, down to this size; 0 lets it stick out.</summary>
    [Authored]
    public float SmallestSize { get; set; }

    /// <summary>Where the text stands in its rectangle: (0, 1) is the top left corner, (0.5, 0.5) the middle.</summary>
    [Authored]
    public Vector2 Align { get; set; } = new(0.5f);

    /// <summary>Breaks lines at the width of the rectangle.</summary>
    [Authored]
    public bool Wraps { get; set; }

    [Authored]
    public float LineSpacing { get; set; } = 1;

    /// <summary>Makes the rectangle as wide as the text.</summary>
    [Authored]
    public bool FitsWidth { get; set; }

    [Authored]
    public bool FitsHeight { get; set; }

    /// <summary>How much of the text is written already, from 0 to 1. Letters don't move while it grows.</summary>
    [Authored]
    public float Revealed { get; set; } = 1;

    public override Vector2 PreferredSize => Layout(Rect.Size).Size;

    /// <summary>Even at its smallest size, the text is wider than its rectangle, has more lines than fit, or splits a word.</summary>
    public bool Overflows
    {
        get
        {
            var layout = Layout(Rect.Size);
            var excess = layout.Size - Rect.Size;
            return layout.SplitsWord || (!FitsWidth && excess.X > 1) || (!FitsHeight && layout.Lines.Count > 1 && excess.Y > layout.TopGap);
        }
    }

    bool IArranged.Arrange()
    {
        if (!FitsWidth && !FitsHeight)
            return false;

        var (size, wanted) = (Rect.Size, PreferredSize);
        var fitting = new Vector2(FitsWidth ? MathF.Ceiling(wanted.X) : size.X, FitsHeight ? MathF.Ceiling(wanted.Y) : size.Y);

        if (fitting == size)
            return false;

        Rect.Size = fitting;
        return true;
    }

    void IChecked.Check(ContentCheck check) => check.That(
        FontOrDefault.Find(Variant) is not null,
        nameof(Variant),
        $"must be one of {string.Join(", ", FontOrDefault.Variants.Select(variant => variant.Name))}, or left out");

    protected internal override void OnEnable()
    {
        base.OnEnable();
        World.Ui.Add(this);
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        World.Ui.Remove(this);
    }

    internal override void Paint(UiPainter painter)
    {
        if (Text.Length > 0 && Revealed > 0)
            painter.Text(Layout(Rect.Size), Rect.Area, Align, Color, Material, Revealed);
    }

    private TextLayout Layout(Vector2 room)
    {
        var width = Wraps && !FitsWidth ? room.X : 0;
        var wanted = new Setting(Text, Font, FontSize, LineSpacing, width, SmallestSize);

        if (_layout is not null && _set == wanted && (SmallestSize <= 0 || _room == room))
            return _layout;

        _layout ??= new TextLayout(World);
        (_set, _room) = (wanted, room);
        _layout.Set(Text, FontOrDefault, FontSize, LineSpacing, width);

        if (SmallestSize > 0)
            Shrink(_layout, room, width);

        return _layout;
    }

    private void Shrink(TextLayout layout, Vector2 room, float width)
    {
        var size = FontSize;

        while (size > SmallestSize && (layout.Size.X > room.X + 0.5f || layout.SplitsWord || (Wraps && layout.Size.Y > room.Y + 0.5f)))
        {
            // One line shrinks in proportion; several may break anew, so their size is found by trial.
            size = Math.Max(Wraps ? size * 0.95f : size * room.X / layout.Size.X * 0.995f, SmallestSize);
            layout.Set(Text, FontOrDefault, size, LineSpacing, width);
        }
    }
}
