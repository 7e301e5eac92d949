using System.Numerics;

namespace Engine;

public enum ScrollEdge
{
    /// <summary>The content can be pulled over its end and springs back.</summary>
    Elastic,

    /// <summary>Nothing holds the content.</summary>
    Free,
}

/// <summary>Shows a part of a larger element, which the player drags, throws or turns with the wheel.</summary>
public sealed class ScrollView : Control, IPointerDown, IPointerDrag, IPointerWheel
{
    /// <summary>The part of the speed that is left after a second.</summary>
    private const float Slide = 0.1f;

    private const float SpringSeconds = 0.08f;
    private const float UnitsPerNotch = 90;

    private Vector2 _seen;
    private bool _isDragged;

    /// <summary>The content has moved; carries the new <see cref="Position"/>.</summary>
    public event Action<Vector2>? Moved;

    [Authored]
    public UiRect? Content { get; set; }

    [Authored]
    public bool IsHorizontal { get; set; }

    [Authored]
    public bool IsVertical { get; set; } = true;

    [Authored]
    public ScrollEdge Edge { get; set; }

    /// <summary>In canvas units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>
    /// Which part is seen: (0, 0) is the lower left end of the content, (1, 1) the upper right one. A content that has
    /// room to spare is at 0 unless it sticks out at the lower or left edge, then at 1.
    /// </summary>
    public Vector2 Position
    {
        get
        {
            var (view, content) = (Rect.Area, ContentArea);
            return new Vector2(PositionOn(view.Min.X, view.Size.X, content.Min.X, content.Size.X), PositionOn(view.Min.Y, view.Size.Y, content.Min.Y, content.Size.Y));
        }
        set
        {
            var (view, content) = (Rect.Area, ContentArea);
            Move(view.Min - (value * (content.Size - view.Size)) - content.Min);
        }
    }

    private UiArea ContentArea
    {
        get
        {
            if (Content is null)
                return Rect.Area;

            var area = Content.Area;
            return area with { Min = area.Min + new Vector2(Content.LocalPosition.X, Content.LocalPosition.Y) };
        }
    }

    private Vector2 Axes => new(IsHorizontal ? 1 : 0, IsVertical ? 1 : 0);

    void IPointerDown.OnPointerDown(PointerEvent pointer) => Velocity = Vector2.Zero;

    void IPointerDrag.OnDragStart(PointerEvent pointer) => _isDragged = IsInteractable;

    void IPointerDrag.OnDrag(PointerEvent pointer)
    {
        if (!_isDragged)
            return;

        // The farther the content is pulled over its end, the heavier it gets.
        var delta = pointer.Delta / new Vector2(Rect.WorldScale.X, Rect.WorldScale.Y);
        var over = Vector2.Abs(Overshoot(ContentArea)) / Vector2.Max(Rect.Size, Vector2.One);
        var weight = Edge == ScrollEdge.Free ? Vector2.One : Vector2.Max(Vector2.One - (over * 2), new Vector2(0.1f));
        Move(delta * weight);
        Velocity = Vector2.Lerp(Velocity, delta * Axes / Math.Max(World.Time.RealDelta, 1e-3f), 0.5f);
    }

    void IPointerDrag.OnDragEnd(PointerEvent pointer) => _isDragged = false;

    void IPointerWheel.OnWheel(PointerEvent pointer)
    {
        if (!IsInteractable)
            return;

        var way = new Vector2(IsVertical ? 0 : pointer.Wheel, -pointer.Wheel) * UnitsPerNotch;
        Move(way);

        if (Edge == ScrollEdge.Elastic)
            Move(Overshoot(ContentArea));
    }

    protected internal override void OnEnable()
    {
        Rect.Parts.Clips = true;
        _seen = ContentArea.Min;
    }

    protected internal override void OnDisable()
    {
        Rect.Parts.Clips = false;
        (_isDragged, Velocity) = (false, Vector2.Zero);
    }

    protected internal override void OnAfterFrame()
    {
        var seconds = World.Time.RealDelta;

        if (!_isDragged)
            Glide(seconds);

        var place = ContentArea.Min;

        if (place == _seen)
            return;

        _seen = place;
        Moved?.Invoke(Position);
    }

    private void Glide(float seconds)
    {
        if (Velocity != Vector2.Zero)
        {
            Move(Velocity * seconds);
            Velocity = Velocity.Length() < 5 ? Vector2.Zero : Velocity * MathF.Pow(Slide, seconds);
        }

        if (Edge == ScrollEdge.Free || Overshoot(ContentArea) is var back && back == Vector2.Zero)
            return;

        var part = back.Length() < 0.5f ? 1 : 1 - MathF.Exp(-seconds / SpringSeconds);
        Move(back * part);
        Velocity *= new Vector2(back.X == 0 ? 1 : 0.6f, back.Y == 0 ? 1 : 0.6f);
    }

    private void Move(Vector2 way)
    {
        if (Content is not null)
            Content.LocalPosition += new Vector3(way * Axes, 0);
    }

    /// <summary>The way back to where no end of the content lies inside the view.</summary>
    private Vector2 Overshoot(UiArea content)
    {
        var view = Rect.Area;
        var x = content.Size.X <= view.Size.X ? view.Min.X - content.Min.X : BackOn(view.Min.X, view.Max.X, content.Min.X, content.Max.X);
        var y = content.Size.Y <= view.Size.Y ? view.Max.Y - content.Max.Y : BackOn(view.Min.Y, view.Max.Y, content.Min.Y, content.Max.Y);
        return new Vector2(x, y) * Axes;
    }

    private static float BackOn(float viewMin, float viewMax, float min, float max) =>
        min > viewMin ? viewMin - min : max < viewMax ? viewMax - max : 0;

    private static float PositionOn(float viewMin, float viewSize, float min, float size)
    {
        if (size <= viewSize)
            return viewMin > min ? 1 : 0;

        return (viewMin - min) / (size - viewSize);
    }
}
