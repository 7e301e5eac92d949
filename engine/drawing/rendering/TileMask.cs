namespace Engine;

/// <summary>Marks for the 64 by 64 tiles of the shadow map.</summary>
internal sealed class TileMask
{
    public const int Count = 64;

    private readonly ulong[] _rows = new ulong[Count];

    public void Clear() => _rows.AsSpan().Clear();

    public void MarkAll() => _rows.AsSpan().Fill(ulong.MaxValue);

    /// <summary>Marks all tiles that a rectangle touches, given in pixels.</summary>
    public void Mark((int X, int Y, int Width, int Height) pixels, int tileSize)
    {
        if (pixels.Width <= 0 || pixels.Height <= 0)
            return;

        var from = pixels.X / tileSize;
        var to = Math.Min((pixels.X + pixels.Width) / tileSize, Count - 1);
        var marks = (ulong.MaxValue >> (Count - 1 - to + from)) << from;

        for (var y = pixels.Y / tileSize; y <= Math.Min((pixels.Y + pixels.Height) / tileSize, Count - 1); y++)
            _rows[y] |= marks;
    }

    /// <summary>Takes away the marks that lie within another mask, and keeps the rest for later.</summary>
    public void MoveTo(TileMask target, TileMask within)
    {
        for (var y = 0; y < Count; y++)
        {
            target._rows[y] = _rows[y] & within._rows[y];
            _rows[y] &= ~within._rows[y];
        }
    }

    /// <summary>Finds the next run of marked tiles in a row, from a column on.</summary>
    public bool FindRun(int row, ref int from, out int to)
    {
        var rest = from >= Count ? 0 : _rows[row] >> from;

        if (rest == 0)
        {
            to = from;
            return false;
        }

        from += System.Numerics.BitOperations.TrailingZeroCount(rest);
        to = from + System.Numerics.BitOperations.TrailingZeroCount(~(_rows[row] >> from));
        return true;
    }
}
