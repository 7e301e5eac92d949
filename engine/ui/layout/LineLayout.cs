using System.Numerics;

namespace Engine;

/// <summary>What rows and columns have in common.</summary>
public abstract class LineLayout : LayoutBox
{
    /// <summary>Makes all elements as high as the row, or as wide as the column.</summary>
    [Authored]
    public bool Stretches { get; set; }

    /// <summary>Gives all elements the same share of the line.</summary>
    [Authored]
    public bool SharesRoom { get; set; }

    private protected abstract bool IsColumn { get; }

    private protected override Vector2 Measure(List<UiRect> items)
    {
        var size = Vector2.Zero;

        foreach (var item in items)
            size = IsColumn ? new Vector2(Math.Max(size.X, item.Width), size.Y + item.Height) : new Vector2(size.X + item.Width, Math.Max(size.Y, item.Height));

        var gaps = Math.Max(items.Count - 1, 0) * Gap;
        return size + (IsColumn ? new Vector2(0, gaps.Y) : new Vector2(gaps.X, 0));
    }

    private protected override bool Place(List<UiRect> items, Vector2 corner, Vector2 room)
    {
        var hasChanged = false;
        var line = Measure(items);

        foreach (var item in items)
        {
            hasChanged |= Resize(item, room, items.Count);

            // Shorter elements follow the alignment within the line.
            var slack = IsColumn ? new Vector2((line.X - item.Width) * Align.X, 0) : new Vector2(0, (line.Y - item.Height) * (1 - Align.Y));
            hasChanged |= Put(item, corner + (slack * new Vector2(1, -1)));
            corner += IsColumn ? new Vector2(0, -item.Height - Gap.Y) : new Vector2(item.Width + Gap.X, 0);
        }

        return hasChanged;
    }

    private bool Resize(UiRect item, Vector2 room, int count)
    {
        var share = (room - (Gap * (count - 1))) / count;
        var (along, across) = IsColumn ? (share.Y, room.X) : (share.X, room.Y);
        var size = item.Size;
        var wanted = IsColumn
            ? new Vector2(Stretches ? across : size.X, SharesRoom ? along : size.Y)
            : new Vector2(SharesRoom ? along : size.X, Stretches ? across : size.Y);

        if (Vector2.DistanceSquared(size, wanted) < 1e-6f)
            return false;

        item.Size = wanted;
        return true;
    }
}

/// <summary>Elements side by side, from the left.</summary>
public sealed class RowLayout : LineLayout
{
    private protected override bool IsColumn => false;
}

/// <summary>Elements one below the other.</summary>
public sealed class ColumnLayout : LineLayout
{
    private protected override bool IsColumn => true;
}
