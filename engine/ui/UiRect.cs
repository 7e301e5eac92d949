using System.Numerics;

namespace Engine;

/// <summary>
/// The rectangle of a UI element. Anchors are fractions of the parent's rectangle: where both are the same, the element
/// keeps its own size and its distance from that point; where they differ, it stretches with the parent. In a screen
/// canvas the world position is the screen position, in units from the bottom left corner.
/// </summary>
public sealed class UiRect : Transform
{
    private Vector2 _anchorMin = new(0.5f);
    private Vector2 _anchorMax = new(0.5f);
    private Vector2 _pivot = new(0.5f);
    private Vector2 _sizeOffset = new(100);
    private UiArea _settled = new(new Vector2(-50), new Vector2(100));

    /// <summary>Anchors and pivot at once: (0, 1) hangs the element's top left corner on the parent's.</summary>
    [Authored]
    public Vector2 Pin
    {
        get => _pivot;
        set => AnchorMin = AnchorMax = Pivot = value;
    }

    /// <summary>The lower left corner of the part of the parent that this element hangs on.</summary>
    [Authored]
    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Change(ref _anchorMin, value);
    }

    [Authored]
    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Change(ref _anchorMax, value);
    }

    /// <summary>The point that is placed, turned and scaled, as a fraction of this element's size.</summary>
    [Authored]
    public Vector2 Pivot
    {
        get => _pivot;
        set => Change(ref _pivot, value);
    }

    [Authored]
    public Vector2 Size
    {
        get => Stretch + _sizeOffset;
        set => SizeOffset = value - Stretch;
    }

    /// <summary>What the size has more than the stretch between the anchors; the size itself where they coincide.</summary>
    [Authored]
    public Vector2 SizeOffset
    {
        get => _sizeOffset;
        set => Change(ref _sizeOffset, value);
    }

    /// <summary>Where the pivot is, seen from the anchors. Content calls it "at".</summary>
    public Vector2 AnchoredPosition
    {
        get => new Vector2(LocalPosition.X, LocalPosition.Y) - AnchorPoint(ParentArea);
        set => LocalPosition = new Vector3(AnchorPoint(ParentArea) + value, LocalPosition.Z);
    }

    public float Width
    {
        get => Size.X;
        set => Size = Size with { X = value };
    }

    public float Height
    {
        get => Size.Y;
        set => Size = Size with { Y = value };
    }

    /// <summary>The rectangle in its own space, whose origin is the pivot.</summary>
    public UiArea Area
    {
        get
        {
            var size = Size;
            return new UiArea(-_pivot * size, size);
        }
    }

    internal UiParts Parts { get; } = new();

    [Authored]
    internal Vector2 At
    {
        get => AnchoredPosition;
        set => AnchoredPosition = value;
    }

    /// <summary>Fills the parent less four margins: left, bottom, right, top.</summary>
    [Authored]
    internal float[]? Fill
    {
        get => null;
        set
        {
            if (value is [var left, var bottom, var right, var top])
                FillParent(left, bottom, right, top);
            else if (value is not null)
                throw new FormatException("\"fill\" needs four margins: left, bottom, right, top.");
        }
    }

    private UiArea ParentArea => Parent is UiRect parent ? parent.Area : default;

    /// <summary>Fills the parent, less a margin on each side.</summary>
    public void FillParent(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        SizeOffset = new Vector2(-left - right, -bottom - top);
        AnchoredPosition = new Vector2(left, bottom) + (_pivot * SizeOffset);
    }

    /// <summary>Hangs a corner, an edge or the middle on the same point of the parent: (0, 1) is the top left corner.</summary>
    public void Place(Vector2 corner, Vector2 position, Vector2 size)
    {
        Pin = corner;
        SizeOffset = size;
        AnchoredPosition = position;
    }

    /// <summary>Whether a point of the world lies inside.</summary>
    public bool Contains(Vector3 world)
    {
        var local = PointFromWorld(world);
        return Area.Contains(new Vector2(local.X, local.Y));
    }

    internal override void Hang(Transform? parent)
    {
        var place = AnchoredPosition;
        base.Hang(parent);
        AnchoredPosition = place;
        Settle();
    }

    internal override void CopyPose(Transform original)
    {
        base.CopyPose(original);

        if (original is UiRect rect)
            AnchoredPosition = rect.AnchoredPosition;
    }

    private Vector2 Stretch => _anchorMin == _anchorMax ? Vector2.Zero : (_anchorMax - _anchorMin) * ParentArea.Size;

    private Vector2 AnchorPoint(UiArea parent) => parent.Min + (parent.Size * Vector2.Lerp(_anchorMin, _anchorMax, _pivot));

    /// <summary>Brings the elements below to their places after this one has changed its size or pivot.</summary>
    private protected override void Settle()
    {
        var (before, after) = (_settled, Area);

        if (before == after)
            return;

        _settled = after;

        for (var i = 0; i < Children.Count; i++)
        {
            if (Children[i] is not UiRect child)
                continue;

            child.LocalPosition += new Vector3(child.AnchorPoint(after) - child.AnchorPoint(before), 0);
            child.Settle();
        }
    }

    /// <summary>Changes a measure. The anchored position stays, here and in all elements below.</summary>
    private void Change(ref Vector2 measure, Vector2 value)
    {
        if (measure == value)
            return;

        var place = AnchoredPosition;
        measure = value;
        AnchoredPosition = place;
        Settle();
    }
}
