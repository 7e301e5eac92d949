using System.Numerics;

namespace Engine;

/// <content>Finds the obstacles, and the regions that they separate.</content>
internal sealed partial class NavGrid
{
    /// <summary>Fewer connected cells are a nook between obstacles. A crowd can push agents into one, and they have to find out again.</summary>
    private const int SmallestRegion = 12;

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

    /// <summary>Gives a cell and all that are connected to it the same number, or none if they are too few.</summary>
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

        if (known >= SmallestRegion)
            return;

        foreach (var cell in _queue.AsSpan(0, known))
            _regions[cell] = 0;
    }
}
