using System.Numerics;

namespace Engine;

/// <summary>
/// The ground in square cells, each free or blocked, with a blocked rim all round. Connected free cells share a region.
/// Places are seen from above; heights don't matter.
/// </summary>
internal sealed class NavGrid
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

    /// <summary>Makes a grid of free cells, in which everybody will keep a margin from obstacles.</summary>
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

    /// <summary>How far from obstacles cells care for them.</summary>
    public float Reach => _margin + CellSize;

    public int Width { get; }

    public int Depth { get; }

    public int Count => _blocked.Length;

    /// <summary>What to add to a cell to get its neighbours, the four straight ones first.</summary>
    public int[] Steps { get; }

    public bool IsFree(int cell) => !_blocked[cell];

    /// <summary>Free cells with the same number are connected; blocked cells have 0.</summary>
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

    /// <summary>Measures anew how far the cells in and around a box are from obstacles. Too near ones are blocked.</summary>
    public void Scan(in Bounds area, List<Collider> obstacles, float groundHeight)
    {
        var first = CellAt(area.Min - new Vector3(Reach));
        var last = CellAt(area.Max + new Vector3(Reach));

        for (var z = first / Width; z <= last / Width; z++)
            Array.Fill(_rooms, Reach, (first % Width) + (z * Width), (last % Width) - (first % Width) + 1);

        foreach (var obstacle in obstacles)
            Measure(obstacle.Shape, first, last, groundHeight);

        for (var z = first / Width; z <= last / Width; z++)
        {
            for (var x = first % Width; x <= last % Width; x++)
                _blocked[x + (z * Width)] = x == 0 || z == 0 || x == Width - 1 || z == Depth - 1 || _rooms[x + (z * Width)] < _margin;
        }

        for (var z = Math.Max((first / Width) - 1, 1); z <= Math.Min((last / Width) + 1, Depth - 2); z++)
        {
            for (var x = Math.Max((first % Width) - 1, 1); x <= Math.Min((last % Width) + 1, Width - 2); x++)
                _openSteps[x + (z * Width)] = FindOpenSteps(x + (z * Width));
        }
    }

    /// <summary>Numbers the regions anew.</summary>
    public void FindRegions()
    {
        Array.Clear(_regions);
        var region = 0;

        for (var cell = 0; cell < Count; cell++)
        {
            if (!_blocked[cell] && _regions[cell] == 0)
                Flood(cell, ++region);
        }
    }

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

    /// <summary>The free cell nearest to a place, in a given region or in any (0); -1 if there is none.</summary>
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

    private bool Fits(int cell, int region) => !_blocked[cell] && (region == 0 || _regions[cell] == region);

    private void Measure(in WorldShape shape, int first, int last, float groundHeight)
    {
        var bounds = shape.Bounds;

        // What lies flat is walked over, and what hangs high is walked under.
        if (bounds.Max.Y < groundHeight + 0.25f || bounds.Min.Y > groundHeight + 2)
            return;

        var low = CellAt(bounds.Min - new Vector3(Reach));
        var high = CellAt(bounds.Max + new Vector3(Reach));
        var height = Math.Clamp(shape.Center.Y, groundHeight + 0.25f, groundHeight + 2);

        for (var z = Math.Max(low / Width, first / Width); z <= Math.Min(high / Width, last / Width); z++)
        {
            for (var x = Math.Max(low % Width, first % Width); x <= Math.Min(high % Width, last % Width); x++)
            {
                ref var room = ref _rooms[x + (z * Width)];
                room = Math.Min(room, shape.DistanceTo(PlaceOf(x + (z * Width)) with { Y = height }));
            }
        }
    }

    private byte FindOpenSteps(int cell)
    {
        var open = 0;

        for (var direction = 0; direction < 8 && !_blocked[cell]; direction++)
        {
            var (x, z) = Neighbours[direction];

            if (!_blocked[cell + Steps[direction]] && !_blocked[cell + x] && !_blocked[cell + (z * Width)])
                open |= 1 << direction;
        }

        return (byte)open;
    }

    private void Flood(int start, int region)
    {
        var (taken, known) = (0, 1);
        _queue[0] = start;
        _regions[start] = region;

        while (taken < known)
        {
            var cell = _queue[taken++];

            // A diagonal step needs both straight ones beside it, so these find everything.
            for (var direction = 0; direction < 4; direction++)
            {
                var next = cell + Steps[direction];

                if (_blocked[next] || _regions[next] != 0)
                    continue;

                _regions[next] = region;
                _queue[known++] = next;
            }
        }
    }
}
