using SkiaSharp;

namespace Engine;

/// <summary>Which cells of a grid over a sprite show anything. A software renderer pays for clear pixels as for all others.</summary>
internal sealed class SpriteCover
{
    public const int Cells = 24;

    private const int PixelsInCell = 8;

    private readonly bool[,] _shows = new bool[Cells, Cells];

    /// <param name="draw">Draws the sprite as a square of so many pixels.</param>
    public SpriteCover(Action<SKCanvas, int> draw)
    {
        const int Side = Cells * PixelsInCell;
        using var bitmap = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Alpha8));
        bitmap.Erase(SKColors.Transparent);

        using (var canvas = new SKCanvas(bitmap))
            draw(canvas, Side);

        var opacities = bitmap.GetPixelSpan();

        for (var i = 0; i < opacities.Length; i++)
            _shows[i % Side / PixelsInCell, Cells - 1 - (i / Side / PixelsInCell)] |= opacities[i] > 0;
    }

    /// <summary>Finds the next run of cells that show something, from a column on. Rows count from the bottom.</summary>
    public bool FindRun(int row, ref int from, out int to)
    {
        while (from < Cells && !_shows[from, row])
            from++;

        for (to = from; to < Cells && _shows[to, row];)
            to++;

        return to > from;
    }
}
