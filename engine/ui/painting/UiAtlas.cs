using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Where a drawn picture lies in the atlas, in pixels, and how far its lower left corner is from its origin.</summary>
internal readonly record struct AtlasPlace(uint Texture, short X, short Y, short Width, short Height, short Left = 0, short Bottom = 0)
{
    public bool IsEmpty => Width == 0;
}

/// <summary>
/// Holds every glyph, icon and corner in the size in which the screen shows it. Before it is full, it forgets all and
/// starts anew between two frames: drawing one screenful again takes less time than making a page, and no memory.
/// </summary>
internal sealed class UiAtlas(IUiDevice device)
{
    public const int PageSize = 2048;

    private const int MostPages = 4;

    /// <summary>Rows of pixels that are kept free for what a single frame adds.</summary>
    private const int Reserve = PageSize / 8;

    /// <summary>Pages that fill up in fewer frames than these are too few for the screen, and get another one.</summary>
    private const int ShortestLife = 600;

    private readonly Dictionary<AtlasKey, AtlasPlace> _places = [];
    private readonly List<uint> _pages = [];

    /// <summary>By height, the free rest of the row in which pictures of that height are put.</summary>
    private readonly Dictionary<int, (int Page, int X, int Y)> _rows = [];
    private int _page;
    private int _top;
    private int _age;
    private bool _isFull;

    public void BeginFrame()
    {
        // Making a page takes long, so the first one doesn't wait for the first text.
        if (_pages.Count == 0)
            _pages.Add(device.CreateTexture(PageSize));

        var isNearlyFull = _page == _pages.Count - 1 && _top > PageSize - Reserve;
        _age++;

        if (_isFull || (isNearlyFull && _age > ShortestLife))
            Forget();
        else if (isNearlyFull && _pages.Count < MostPages)
            _pages.Add(device.CreateTexture(PageSize));
    }

    /// <summary>Frees all pages but the first, of 16 MB each. No quad that was painted before may be drawn afterwards.</summary>
    public void Shrink()
    {
        if (_pages.Count <= 1)
            return;

        foreach (var page in _pages[1..])
            device.FreeTexture(page);

        _pages.RemoveRange(1, _pages.Count - 1);
        Forget();
    }

    public bool TryFind(in AtlasKey key, out AtlasPlace place) => _places.TryGetValue(key, out place);

    /// <summary>Draws a picture into the atlas. Skia's canvas begins in the top left corner of the place.</summary>
    public AtlasPlace Add(in AtlasKey key, int width, int height, Action<SKCanvas> draw, int left = 0, int bottom = 0)
    {
        if (width <= 0 || height <= 0 || TakeRoom(width, height) is not var (page, x, y))
            return _isFull ? default : _places[key] = default;

        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        bitmap.Erase(SKColors.Transparent);

        using (var canvas = new SKCanvas(bitmap))
            draw(canvas);

        device.UpdateTexture(_pages[page], x, y, width, height, bitmap.GetPixels());
        return _places[key] = new AtlasPlace(_pages[page], (short)x, (short)y, (short)width, (short)height, (short)left, (short)bottom);
    }

    private void Forget()
    {
        _places.Clear();
        _rows.Clear();
        (_page, _top, _age, _isFull) = (0, 0, 0, false);
    }

    private (int Page, int X, int Y)? TakeRoom(int width, int height)
    {
        if (width > PageSize || height > PageSize)
            return null;

        // Pictures of nearly the same height share a row, so that no glyph takes the height of an icon.
        var step = Math.Max((int)BitOperations.RoundUpToPowerOf2((uint)height) / 4, 4);
        var rowHeight = (height + step - 1) / step * step;

        if (!_rows.TryGetValue(rowHeight, out var room) || room.X + width > PageSize)
        {
            if (_top + rowHeight > PageSize && !TurnPage())
                return null;

            room = (_page, 0, _top);
            _top += rowHeight;
        }

        _rows[rowHeight] = room with { X = room.X + width };
        return room;
    }

    private bool TurnPage()
    {
        if (_page + 1 == MostPages)
        {
            _isFull = true;
            return false;
        }

        if (++_page == _pages.Count)
            _pages.Add(device.CreateTexture(PageSize));

        _top = 0;
        return true;
    }
}
