namespace Game;

/// <summary>Joins boxes that lie close together.</summary>
public static class NearbyBounds
{
    /// <summary>
    /// Only boxes of one grid cell are joined, with cells as wide as the radius: that keeps a long row of broken fences
    /// from growing into one box over the whole level.
    /// </summary>
    public static IEnumerable<Bounds> Group(IEnumerable<Bounds> boxes, float mergeRadius)
    {
        foreach (var cell in boxes.GroupBy(box => CellOf(box.Center / mergeRadius)))
        {
            var left = cell.ToList();

            while (left.Count > 0)
                yield return TakeGroup(left, mergeRadius);
        }
    }

    /// <summary>The first box with all that lie near; its middle moves as it grows.</summary>
    private static Bounds TakeGroup(List<Bounds> left, float mergeRadius)
    {
        var group = left[0];
        left.RemoveAt(0);

        for (var i = left.Count - 1; i >= 0; i--)
        {
            if (Vector3.Distance(group.Center, left[i].Center) >= mergeRadius)
                continue;

            group = group.With(left[i]);
            left.RemoveAt(i);
        }

        return group;
    }

    private static (float X, float Y, float Z) CellOf(Vector3 place) => (MathF.Floor(place.X), MathF.Floor(place.Y), MathF.Floor(place.Z));
}
