using SkiaSharp;

namespace Engine;

/// <summary>Where a drawn picture lies in the atlas, in pixels, and how far its lower left corner is from its origin.</summary>
internal readonly record struct AtlasPlace(uint Texture, short X, short Y, short Width, short Height, short Left = 0, short Bottom = 0)
{
    public bool IsEmpty => Width == 0;
}

/// <summary>
/// Holds every glyph, icon and corner in the size in which the screen shows it. When it is full, it forgets all and
/// starts anew with the next frame.
/// </summary>
internal sealed class UiAtlas(IUiDevice device)
{
    public const int PageSize = 2048;

    private const int MostPages = 4;

    private readonly Dictionary<AtlasKey, AtlasPlace> _places = [];
    private readonly List<uint> _pages = [];
    private int _page = -1;
    private int _x;
    private int _y;
    private int _rowHeight;
    private bool _isFull;

    public void BeginFrame()
    {
        if (!_isFull)
            return;

        _places.Clear();
        (_page, _x, _y, _rowHeight, _isFull) = (-1, 0, 0, 0, false);
    }

    public bool TryFind(in AtlasKey key, out AtlasPlace place) => _places.TryGetValue(key, out place);

    /// <summary>Draws a picture into the atlas. Skia's canvas begins in the top left corner of the place.</summary>
    public AtlasPlace Add(in AtlasKey key, int width, int height, Action<SKCanvas> draw, int left = 0, int bottom = 0)
    {
        if (width <= 0 || height <= 0 || !TakeRoom(width, height))
            return _isFull ? default : _places[key] = default;

        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        bitmap.Erase(SKColors.Transparent);

        using (var canvas = new SKCanvas(bitmap))
            draw(canvas);

        device.UpdateTexture(_pages[_page], _x, _y, width, height, bitmap.GetPixels());
        var place = new AtlasPlace(_pages[_page], (short)_x, (short)_y, (short)width, (short)height, (short)left, (short)bottom);
        _x += width;
        return _places[key] = place;
    }

    private bool TakeRoom(int width, int height)
    {
        if (width > PageSize || height > PageSize)
            return false;

        if (_x + width > PageSize)
        {
            _y += _rowHeight;
            (_x, _rowHeight) = (0, 0);
        }

        if (_page < 0 || _y + height > PageSize)
        {
            if (_page + 1 == MostPages)
            {
                _isFull = true;
                return false;
            }

            if (++_page == _pages.Count)
                _pages.Add(device.CreateTexture(PageSize));

            (_x, _y, _rowHeight) = (0, 0, 0);
        }

        _rowHeight = Math.Max(_rowHeight, height);
        return true;
    }
}
