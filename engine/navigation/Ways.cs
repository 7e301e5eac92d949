using System.Numerics;

namespace Engine;

/// <summary>Finds ways on one ground and remembers those that are in use.</summary>
internal sealed class Ways(NavGrid grid, float height)
{
    private const int LongestLook = 64;
    private const int MostNearest = 2000;

    private readonly Dictionary<(int, int), int> _nearest = new(MostNearest);
    private readonly int[] _ahead = new int[LongestLook];

    public NavGrid Grid { get; } = grid;

    /// <summary>The height of the ground.</summary>
    public float Height { get; } = height;

    public FlowFields Fields { get; } = new(grid);

    /// <summary>Call this when cells have been blocked or freed.</summary>
    public void OnGroundChanged()
    {
        Grid.FindRegions();
        _nearest.Clear();
        Fields.Outdate();
    }

    /// <summary>The cell nearest to a goal that can be reached from a place, or -1 if the place is cut off from everything.</summary>
    public int Reachable(Vector3 from, Vector3 goal)
    {
        var start = Grid.NearestFree(from);

        if (start < 0)
            return -1;

        var cell = Grid.CellAt(goal);
        var region = Grid.RegionOf(start);

        if (Grid.RegionOf(cell) == region)
            return cell;

        if (_nearest.TryGetValue((cell, region), out var nearest))
            return nearest;

        if (_nearest.Count == MostNearest)
            _nearest.Clear();

        return _nearest[(cell, region)] = Grid.NearestFree(goal, region);
    }

    /// <summary>The goal itself if its cell is reachable, else the nearest place that is.</summary>
    public Vector3 EndAt(int reachable, Vector3 goal) =>
        Grid.CellAt(goal) == reachable ? goal.Flat() : Grid.Approach(reachable, goal);

    /// <summary>
    /// The farthest cell on the way to a goal that can be walked to in a straight line; -1 while the way is not worked
    /// out yet. A place too near to an obstacle counts as the nearest free cell.
    /// </summary>
    public int LookAhead(Vector3 from, int goal)
    {
        var start = Grid.NearestFree(from);

        if (start < 0)
            return -1;

        if (Grid.IsClear(start == Grid.CellAt(from) ? from : Grid.PlaceOf(start), Grid.PlaceOf(goal)))
            return goal;

        return Fields.To(goal) is { } field ? Look(field, start) : -1;
    }

    /// <inheritdoc cref="Navigation.Trace"/>
    public void Trace(Vector3 from, Vector3 to, List<Vector3> corners)
    {
        corners.Add(from.Flat());
        var goal = Reachable(from, to);

        if (goal < 0)
            return;

        Fields.Budget++;
        var end = EndAt(goal, to);

        for (var cell = LookAhead(from, goal); cell >= 0 && cell != goal && !Grid.PlaceOf(cell).IsNear(corners[^1]); cell = LookAhead(corners[^1], goal))
            corners.Add(Grid.PlaceOf(cell));

        if (corners.Count > 1 && Vector3.Distance(corners[^1], end) < Grid.CellSize)
            corners[^1] = end;
        else
            corners.Add(end);

        Tighten(corners);

        for (var i = 0; i < corners.Count; i++)
            corners[i] += new Vector3(0, Height, 0);
    }

    /// <summary>Moves each corner along its second leg as far as the first one still leads there in a straight line.</summary>
    private void Tighten(List<Vector3> corners)
    {
        for (var i = 1; i < corners.Count - 1; i++)
        {
            var (corner, next) = (corners[i], corners[i + 1]);

            for (var part = 0.5f; part > 0.01f; part /= 2)
            {
                var farther = corners[i] + ((next - corner) * part);

                if (Grid.IsClear(corners[i - 1], farther))
                    corners[i] = farther;
            }
        }
    }

    private int Look(FlowField field, int start)
    {
        var (count, cell) = (0, start);

        while (count < LongestLook && field.Next(cell) is >= 0 and var next && next != cell)
            _ahead[count++] = cell = next;

        // What lies nearer on the way is nearly always in sight if something farther is.
        var (seen, unseen) = (-1, count);

        while (unseen - seen > 1)
        {
            var middle = (seen + unseen) / 2;

            if (Grid.IsClear(Grid.PlaceOf(start), Grid.PlaceOf(_ahead[middle])))
                seen = middle;
            else
                unseen = middle;
        }

        return seen >= 0 ? _ahead[seen] : start;
    }
}
