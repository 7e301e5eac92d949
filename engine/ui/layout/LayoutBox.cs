using System.Numerics;

namespace Engine;

/// <summary>Something that sets sizes or places before each drawing.</summary>
internal interface IArranged
{
    /// <summary>Returns whether anything changed, since others may then have to follow.</summary>
    bool Arrange();
}

/// <summary>Keeps the active elements right below its object in order; inactive ones take no room.</summary>
public abstract class LayoutBox : UiComponent, IArranged
{
    private readonly List<UiRect> _items = [];

    /// <summary>Between one element and the next.</summary>
    [Authored]
    public Vector2 Gap { get; set; } = new(8);

    /// <summary>Left and right, bottom and top margin inside the rectangle.</summary>
    [Authored]
    public Vector2 Margin { get; set; }

    /// <summary>Where the elements gather if there is room to spare: (0, 1) is the top left corner, (0.5, 0.5) the middle.</summary>
    [Authored]
    public Vector2 Align { get; set; } = new(0, 1);

    /// <summary>Makes the rectangle as wide as its content.</summary>
    [Authored]
    public bool FitsWidth { get; set; }

    [Authored]
    public bool FitsHeight { get; set; }

    bool IArranged.Arrange()
    {
        _items.Clear();

        for (var i = 0; i < Transform.Children.Count; i++)
        {
            if (Transform.Children[i] is UiRect child && child.Object.IsActive)
                _items.Add(child);
        }

        var wanted = Measure(_items) + (Margin * 2);
        var size = Rect.Size;
        var fitting = new Vector2(FitsWidth ? wanted.X : size.X, FitsHeight ? wanted.Y : size.Y);
        var hasChanged = fitting != size;

        if (hasChanged)
            Rect.Size = fitting;

        var free = fitting - wanted;
        var corner = new Vector2(Margin.X + (free.X * Align.X), fitting.Y - Margin.Y - (free.Y * (1 - Align.Y)));
        return Place(_items, corner, fitting - (Margin * 2)) || hasChanged;
    }

    protected internal override void OnEnable() => World.Ui.Add(this);

    protected internal override void OnDisable() => World.Ui.Remove(this);

    /// <summary>The room that the elements take together.</summary>
    private protected abstract Vector2 Measure(List<UiRect> items);

    /// <summary>Sets the elements out from the upper left corner of their block, right and down.</summary>
    private protected abstract bool Place(List<UiRect> items, Vector2 corner, Vector2 room);

    /// <summary>Puts an element's upper left corner at a place counted from the lower left corner of the rectangle.</summary>
    private protected bool Put(UiRect item, Vector2 corner)
    {
        var lowerLeft = new Vector2(corner.X, corner.Y - item.Height) + Rect.Area.Min;
        var place = lowerLeft + (item.Pivot * item.Size);

        if (Vector2.DistanceSquared(new Vector2(item.LocalPosition.X, item.LocalPosition.Y), place) < 1e-6f)
            return false;

        item.LocalPosition = new Vector3(place, item.LocalPosition.Z);
        return true;
    }
}
