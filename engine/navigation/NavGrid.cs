using System.Numerics;

namespace Engine;

/// <summary>
/// The ground in square cells, each free or blocked, with a blocked rim all round. Connected free cells share a region.
/// Places are seen from above; heights don't matter.
/// </summary>
internal sealed partial class NavGrid
{
    /// <summary>Steps to the eight neighbours, straight ones first; opposite ones are an exclusive-or with 1 apart.</summary>
    private static readonly (int X, int Z)[] Neighbours = [(1, 0), (-1, 0), (0, 1), (0, -1), (1, 1), (-1, -1), (1, -1), (-1, 1)];

    private readonly Vector2 _origin;
    private readonly float _margin;
    private readonly float[] _rooms;
    private readonly bool[] _blocked;
    private readonly byte[] _openSteps;
    private readonly int[] _regions;
    private readonly int[] _queue;

    /// <summary>Makes a grid of free cells, on which ways keep a margin from obstacles.</summary>
    public NavGrid(Vector2 middle, Vector2 size, float cellSize, float margin)
    {
        CellSize = cellSize;
        _margin = margin;
        Width = (int)MathF.Ceiling(size.X / cellSize) + 2;
        Depth = (int)MathF.Ceiling(size.Y / cellSize) + 2;
        _origin = middle - (new Vector2(Width, Depth) * cellSize / 2);
        _rooms = new float[Width * Depth];
        _blocked = new bool[Width * Depth];
        _openSteps = new byte[Width * Depth];
        _regions = new int[Width * Depth];
        _queue = new int[Width * Depth];
        Steps = [.. Neighbours.Select(step => step.X + (step.Z * Width))];
    }

    public float CellSize { get; }

    /// <summary>Distance up to which an obstacle affects cells.</summary>
    public float Reach => _margin + CellSize;

    public int Width { get; }

    public int Depth { get; }

    public int Count => _blocked.Length;

    /// <summary>What to add to a cell to get its neighbours, the four straight ones first.</summary>
    public int[] Steps { get; }

    public bool IsFree(int cell) => !_blocked[cell];

    /// <summary>Free cells with the same number are connected; blocked cells and nooks have 0.</summary>
    public int RegionOf(int cell) => _regions[cell];

    public int CellAt(Vector3 place)
    {
        var x = (int)Math.Clamp((place.X - _origin.X) / CellSize, 0, Width - 1);
        var z = (int)Math.Clamp((place.Z - _origin.Y) / CellSize, 0, Depth - 1);
        return x + (z * Width);
    }

    /// <summary>The middle of a cell, at height 0.</summary>
    public Vector3 PlaceOf(int cell) =>
        new(_origin.X + (((cell % Width) + 0.5f) * CellSize), 0, _origin.Y + (((cell / Width) + 0.5f) * CellSize));

    /// <summary>One bit for each neighbour to which one can step without cutting a blocked corner.</summary>
    public byte OpenSteps(int cell) => _openSteps[cell];

    /// <summary>The place in a free cell that comes nearest to a goal elsewhere and still keeps the margin.</summary>
    public Vector3 Approach(int cell, Vector3 goal) =>
        Maths.MoveTowards(PlaceOf(cell), goal.Flat(), Math.Min(_rooms[cell] - _margin, CellSize));

    /// <summary>A straight line between two places stays on free cells.</summary>
    public bool IsClear(Vector3 from, Vector3 to)
    {
        var start = new Vector2(from.X - _origin.X, from.Z - _origin.Y) / CellSize;
        var way = (new Vector2(to.X - _origin.X, to.Z - _origin.Y) / CellSize) - start;
        var cell = CellAt(from);
        var last = CellAt(to);
        var (stepX, nextX, perX) = Cross(start.X, way.X);
        var (stepZ, nextZ, perZ) = Cross(start.Y, way.Y);

        while (!_blocked[cell])
        {
            if (cell == last || Math.Min(nextX, nextZ) > 1)
                return !_blocked[last];

            if (nextX < nextZ)
            {
                cell += stepX;
                nextX += perX;
            }
            else
            {
                cell += stepZ * Width;
                nextZ += perZ;
            }
        }

        return false;
    }

    /// <summary>The free cell nearest to a place, in a given region or in any (0), but in no nook; -1 if there is none.</summary>
    public int NearestFree(Vector3 place, int region = 0)
    {
        var middle = CellAt(place);

        if (Fits(middle, region))
            return middle;

        var (best, bestDistance) = (-1, float.PositiveInfinity);

        // Rings of cells; one more ring than needed, since corners are farther than sides.
        for (var ring = 1; ring < Math.Max(Width, Depth) && (ring - 1.5f) * CellSize < bestDistance; ring++)
        {
            var (minX, maxX) = ((middle % Width) - ring, (middle % Width) + ring);
            var (minZ, maxZ) = ((middle / Width) - ring, (middle / Width) + ring);

            for (var z = Math.Max(minZ, 0); z <= Math.Min(maxZ, Depth - 1); z++)
            {
                var isRow = z == minZ || z == maxZ;

                for (var x = minX; x <= maxX; x += isRow ? 1 : ring * 2)
                {
                    if (x < 0 || x >= Width || !Fits(x + (z * Width), region))
                        continue;

                    var distance = Vector3.Distance(PlaceOf(x + (z * Width)), place.Flat());

                    if (distance < bestDistance)
                        (best, bestDistance) = (x + (z * Width), distance);
                }
            }
        }

        return best;
    }

    /// <summary>The end of a short step, or as much of it as keeps to free cells. Out of blocked cells any step leads.</summary>
    public Vector3 Hold(Vector3 start, Vector3 end)
    {
        if (IsFree(CellAt(end)) || !IsFree(CellAt(start)))
            return end;

        var (alongX, alongZ) = (start with { X = end.X }, start with { Z = end.Z });
        return IsFree(CellAt(alongX)) ? alongX : IsFree(CellAt(alongZ)) ? alongZ : start;
    }

    private static (int Step, float Next, float Per) Cross(float start, float way)
    {
        if (way == 0)
            return (0, float.PositiveInfinity, 0);

        var toBorder = way > 0 ? MathF.Floor(start) + 1 - start : start - MathF.Floor(start);
        return (MathF.Sign(way), toBorder / MathF.Abs(way), 1 / MathF.Abs(way));
    }

    private bool Fits(int cell, int region) => _regions[cell] != 0 && (region == 0 || _regions[cell] == region);
}
