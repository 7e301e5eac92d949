/*
 * Holes add and remove themselves here as they are enabled and disabled. Paint draws a plain box
 * while there are none; otherwise it measures where the holes are and calls Cut to redraw the
 * texture only when those places differ from the ones last drawn. Covers answers touches from the
 * holes themselves, not from the texture.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Lays a colour over its rectangle except for the <see cref="Hole"/>s below its object, to show the player what counts
/// now. Touches go through the holes.
/// </summary>
public sealed class Cover : Graphic
{
    private const int TextureSize = 1024;

    private readonly List<Hole> _holes = [];
    private readonly List<HolePlace> _drawn = [];
    private readonly List<HolePlace> _wanted = [];
    private IUiDevice? _device;
    private uint _texture;
    private Sprite? _picture;

    internal void Add(Hole hole) => _holes.Add(hole);

    internal void Remove(Hole hole) => _holes.Remove(hole);

    internal override bool Covers(Vector2 point)
    {
        foreach (var hole in _holes)
        {
            // Tests the hole's whole rectangle, so its rounded corners let touches through too.
            if (hole.Rect.Contains(Rect.PointToWorld(new Vector3(point, 0))))
                return false;
        }

        return true;
    }

    internal override void Paint(UiPainter painter)
    {
        if (_holes.Count == 0)
        {
            painter.Box(Rect.Area, 0, Color);
            return;
        }

        _wanted.Clear();

        foreach (var hole in _holes)
            _wanted.Add(PlaceOf(hole));

        // Places compare by value and in order, so a hole that moves, resizes or is re-added can
        // cause a new cut.
        if (_picture is null || !_wanted.SequenceEqual(_drawn))
            Cut(painter.Device);

        painter.Picture(_picture!, Rect.Area, Color, Vector2.Zero, Vector2.One);
    }

    /// <summary>
    /// The device is remembered at the first cut; without one there is no texture to free.
    /// </summary>
    protected internal override void OnDestroy() => _device?.FreeTexture(_texture);

    private HolePlace PlaceOf(Hole hole)
    {
        var area = hole.Rect.Area;
        var (min, max) = (ToOwn(hole.Rect.PointToWorld(new Vector3(area.Min, 0))), ToOwn(hole.Rect.PointToWorld(new Vector3(area.Max, 0))));
        // The radius grows with the hole's width as seen here: 100 wide shown as 200 turns 10 into
        // 20. The 1 prevents division by zero.
        return new HolePlace(min, max, hole.Radius * Math.Abs(max.X - min.X) / Math.Max(area.Size.X, 1));
    }

    private Vector2 ToOwn(Vector3 world)
    {
        var local = Rect.PointFromWorld(world);
        // Counts from the lower left corner instead of the pivot, as the bitmap does.
        return new Vector2(local.X, local.Y) - Rect.Area.Min;
    }

    /// <summary>Draws the cover in white on a coarse picture of its own; its edges look soft when it is stretched.</summary>
    private void Cut(IUiDevice device)
    {
        if (_device is null)
            (_device, _texture) = (device, device.CreateTexture(TextureSize));

        // The longer side gets at most 1022 pixels: 2044 x 1022 units scale by 0.5, while 1000 x
        // 500 stop at 0.75, giving 750 x 375.
        var scale = Math.Min((TextureSize - 2) / Math.Max(Rect.Width, Rect.Height), 0.75f);
        var (width, height) = ((int)(Rect.Width * scale), (int)(Rect.Height * scale));
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Clear };
        canvas.Clear(SKColors.White);
        canvas.Scale(scale);

        // The first row of the texture is the lowest of the picture.
        foreach (var hole in _wanted)
            canvas.DrawRoundRect(new SKRect(hole.Min.X, hole.Min.Y, hole.Max.X, hole.Max.Y), hole.Radius, hole.Radius, paint);

        canvas.Flush();
        device.UpdateTexture(_texture, 0, 0, width, height, bitmap.GetPixels());
        // Runs from the centre of the first pixel to that of the last, so smoothing takes in
        // nothing beyond the uploaded part.
        _picture = new Sprite(_texture, Rect.Size, new UiArea(new Vector2(0.5f) / TextureSize, new Vector2(width - 1, height - 1) / TextureSize));
        _drawn.Clear();
        _drawn.AddRange(_wanted);
    }

    private readonly record struct HolePlace(Vector2 Min, Vector2 Max, float Radius);
}
