using System.Numerics;
using SkiaSharp;
using Svg.Skia;

namespace Engine;

/// <summary>
/// A flat picture: an SVG or PNG file in content/icons, or a picture that the program makes, for example of a 3D model.
/// SVG pictures are crisp in every size.
/// </summary>
public sealed class Sprite : Asset
{
    private readonly Action<SKCanvas>? _draw;
    private SpriteCover? _cover;

    private Sprite(Vector2 size, Action<SKCanvas> draw) => (Size, _draw) = (size, draw);

    /// <summary>
    /// Shows a texture of the graphics card, or a part of it counted from its lower left corner as fractions. Its
    /// pixels are premultiplied by their opacity. The caller keeps the texture and frees it.
    /// </summary>
    public Sprite(uint texture, Vector2 size, UiArea? part = null)
    {
        (Texture, Size) = (texture, size);
        Part = part ?? new UiArea(Vector2.Zero, Vector2.One);
    }

    /// <summary>Its natural size in canvas units.</summary>
    public Vector2 Size { get; }

    /// <summary>Drawn in white alone, so that among letters it takes their colour.</summary>
    public bool IsMark { get; private init; }

    internal uint? Texture { get; }

    internal UiArea Part { get; }

    /// <summary>Nothing for a texture, which may change at any time.</summary>
    internal SpriteCover? Cover => _draw is null ? null : _cover ??= new SpriteCover((canvas, side) => Draw(canvas, side, side));

    internal static Sprite Load(string file) => Path.GetExtension(file) == ".svg" ? LoadSvg(file) : LoadBitmap(file);

    /// <summary>The picture in a size in pixels, drawn at the first request, with a clear pixel round it.</summary>
    internal AtlasPlace In(UiAtlas atlas, int width, int height)
    {
        var key = new AtlasKey(AtlasKind.Sprite, 0, width, height, this);
        return atlas.TryFind(key, out var place) ? place : Draw(atlas, key, width, height);
    }

    private AtlasPlace Draw(UiAtlas atlas, AtlasKey key, int width, int height) => atlas.Add(key, width + 2, height + 2, canvas =>
    {
        canvas.Translate(1, 1);
        Draw(canvas, width, height);
    });

    private void Draw(SKCanvas canvas, int width, int height)
    {
        canvas.ClipRect(new SKRect(0, 0, width, height));
        canvas.Scale(width / Size.X, height / Size.Y);
        _draw!(canvas);
    }

    private static Sprite LoadSvg(string file)
    {
        var svg = new SKSvg();

        if (svg.Load(file) is not { } picture || picture.CullRect.IsEmpty)
            throw new ContentException($"{file} shows nothing. Give the svg element a viewBox and something to draw.");

        var area = picture.CullRect;
        return new Sprite(new Vector2(area.Width, area.Height), canvas => canvas.DrawPicture(picture, -area.Left, -area.Top))
        {
            IsMark = !File.ReadAllText(file).Replace("#fff\"", "").Contains('#'),
        };
    }

    private static Sprite LoadBitmap(string file)
    {
        var image = SKImage.FromEncodedData(file) ?? throw new ContentException($"{file} is no picture that can be read. Save it as PNG.");
        var sampling = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        return new Sprite(new Vector2(image.Width, image.Height), canvas => canvas.DrawImage(image, 0, 0, sampling));
    }
}
