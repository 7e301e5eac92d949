/*
 * Sets out equal cells row by row; LayoutBox.Arrange calls Measure, may resize the rectangle, then
 * calls Place, which counts the columns anew.
 */
using System.Numerics;

namespace Engine;

/// <summary>Elements of one size in rows, from the top left.</summary>
public sealed class GridLayout : LayoutBox
{
    /// <summary>At most; a narrow rectangle has fewer.</summary>
    [Authored]
    public int Columns { get; set; } = 3;

    [Authored]
    public Vector2 CellSize { get; set; } = new(100);

    /// <summary>
    /// The added gap makes up for the last column having none: width 300, no margin, cells 100 and
    /// gap 8 give 308 / 108, so 2.
    /// </summary>
    private int ColumnsThatFit => FitsWidth ? Columns : Math.Clamp((int)((Rect.Width - (2 * Margin.X) + Gap.X) / (CellSize.X + Gap.X)), 1, Columns);

    private protected override Vector2 Measure(List<UiRect> items)
    {
        if (items.Count == 0)
            return Vector2.Zero;

        var columns = ColumnsThatFit;
        // Rounds up: 7 items in 3 columns take 9 / 3 = 3 rows.
        var rows = (items.Count + columns - 1) / columns;
        return ((CellSize + Gap) * new Vector2(Math.Min(columns, items.Count), rows)) - Gap;
    }

    private protected override bool Place(List<UiRect> items, Vector2 corner, Vector2 room)
    {
        var (hasChanged, columns) = (false, ColumnsThatFit);

        for (var i = 0; i < items.Count; i++)
        {
            if (items[i].Size != CellSize)
            {
                items[i].Size = CellSize;
                hasChanged = true;
            }

            // Y points up, so later rows go negative.
            hasChanged |= Put(items[i], corner + ((CellSize + Gap) * new Vector2(i % columns, -(i / columns))));
        }

        return hasChanged;
    }
}
