using System.Numerics;

namespace Engine;

/// <summary>Elements of one size in rows, from the top left.</summary>
public sealed class GridLayout : LayoutBox
{
    [Authored]
    public int Columns { get; set; } = 3;

    [Authored]
    public Vector2 CellSize { get; set; } = new(100);

    private protected override Vector2 Measure(List<UiRect> items)
    {
        if (items.Count == 0)
            return Vector2.Zero;

        var (columns, rows) = (Math.Min(Columns, items.Count), (items.Count + Columns - 1) / Columns);
        return ((CellSize + Gap) * new Vector2(columns, rows)) - Gap;
    }

    private protected override bool Place(List<UiRect> items, Vector2 corner, Vector2 room)
    {
        var hasChanged = false;

        for (var i = 0; i < items.Count; i++)
        {
            if (items[i].Size != CellSize)
            {
                items[i].Size = CellSize;
                hasChanged = true;
            }

            hasChanged |= Put(items[i], corner + ((CellSize + Gap) * new Vector2(i % Columns, -(i / Columns))));
        }

        return hasChanged;
    }
}
