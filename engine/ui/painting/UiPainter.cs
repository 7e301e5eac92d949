using System.Numerics;

namespace Engine;

/// <summary>Walks through the canvases and turns what they show into quads.</summary>
internal sealed class UiPainter
{
    private readonly UiMesh _mesh = new();
    private IUiDevice? _device;
    private Vector2 _pixels;
    private float _pixelsPerUnit = 1;
    private UiArea? _clip;
    private Canvas _canvas = null!;
    private float _sink;

    public IUiDevice Device => _device!;

    public UiAtlas Atlas { get; private set; } = null!;

    /// <summary>Where the present element lies, in pixels.</summary>
    public UiPlane Plane { get; private set; }

    /// <summary>Opacity of all groups round the present element.</summary>
    public float Alpha { get; private set; }

    /// <summary>The element stands still and upright, so its edges and letters are laid on whole pixels.</summary>
    public bool IsSteady { get; private set; }

    /// <summary>Pixels for each unit in which pictures are drawn. It follows a moving element in steps only.</summary>
    public float PictureScale { get; private set; }

    /// <summary>What is drawn now is seen through the things in front of it.</summary>
    public bool ShowsThrough { get; set; }

    /// <summary>Between two scenes: the next one shows few of the pictures that have gathered in the atlas.</summary>
    public void ForgetPictures() => Atlas?.Shrink();

    public void Paint(List<Canvas> canvases, IUiDevice device, int pixelWidth, int pixelHeight)
    {
        if (_device != device)
            Atlas = new UiAtlas(device);

        _device = device;
        _pixels = new Vector2(pixelWidth, pixelHeight);
        _mesh.Clear();
        Atlas.BeginFrame();

        foreach (var canvas in canvases)
        {
            if ((canvas.Space == CanvasSpace.World || canvas.Order < 0) && canvas.World.Cameras.Live is { ShowsWorldCanvases: false })
                continue;

            _canvas = canvas;
            _pixelsPerUnit = pixelHeight / canvas.World.Screen.Height;
            Walk(canvas.Rect, GroupAlphaAbove(canvas));
        }

        _mesh.Close();

        if (_mesh.QuadCount > 0)
            device.Take(_mesh, pixelWidth, pixelHeight);
    }

    /// <summary>Adds a rectangle: lower left, lower right, upper right and upper left corner, texture in the same order.</summary>
    public void Quad(in AtlasPlace place, ReadOnlySpan<Vector2> corners, Vector2 textureMin, Vector2 textureMax, uint color, float pageSize = UiAtlas.PageSize) =>
        Quad(place, corners, [textureMin, new Vector2(textureMax.X, textureMin.Y), textureMax, new Vector2(textureMin.X, textureMax.Y)], color, pageSize);

    public void Quad(in AtlasPlace place, ReadOnlySpan<Vector2> corners, ReadOnlySpan<Vector2> texture, uint color, float pageSize = UiAtlas.PageSize)
    {
        var isInWorld = _canvas.Space == CanvasSpace.World && !_canvas.IsOverScene && !ShowsThrough;
        var quad = _mesh.Add(new UiState(place.Texture, _clip, isInWorld));

        for (var i = 0; i < quad.Length; i++)
            quad[i] = new UiVertex(new Vector3(corners[i], Plane.Depth), texture[i] / pageSize, color);
    }

    /// <summary>A colour under the present opacity, as vertices want it.</summary>
    public uint Tint(Color color)
    {
        var alpha = color.A * Alpha;
        return new Color(color.R * alpha, color.G * alpha, color.B * alpha, alpha).ToBytes();
    }

    private static float GroupAlphaAbove(Canvas canvas)
    {
        var alpha = 1f;

        for (var at = canvas.Transform.Parent; at is not null; at = at.Parent)
        {
            if (at is UiRect { Parts.Group: { IsRunning: true } group })
                alpha *= group.Alpha;
        }

        return alpha;
    }

    private void Walk(UiRect element, float alpha)
    {
        var parts = element.Parts;

        if (parts.Canvas is { IsRunning: false })
            return;

        if (parts.Group is { IsRunning: true } group)
            alpha *= group.Alpha;

        if (alpha <= 0)
            return;

        var (clip, sink) = (_clip, _sink);
        _sink += parts.Sink;

        if (parts.Graphics.Count > 0 || parts.Clips)
            Show(element, parts, alpha);

        for (var i = 0; i < element.Children.Count; i++)
        {
            if (element.Children[i] is UiRect child && child.Object.IsActive)
                Walk(child, alpha);
        }

        (_clip, _sink) = (clip, sink);
    }

    private void Show(UiRect element, UiParts parts, float alpha)
    {
        if (_canvas.PlaneOf(element) is not { } plane)
            return;

        Alpha = alpha;
        Plane = (plane with { Origin = plane.Origin - new Vector2(0, _sink) }).Scaled(_pixelsPerUnit);

        // PERF: what passes close by the camera, far outside its view, would have pictures made for it that are larger than the screen.
        if (_canvas.Space == CanvasSpace.World && Vector2.Distance(Plane.Origin, _pixels / 2) > _pixels.Length())
            return;

        (IsSteady, PictureScale) = parts.Motion.Follow(Plane);

        if (PictureScale <= 0)
            return;

        if (parts.Clips)
            Clip(element.Area);

        foreach (var graphic in parts.Graphics)
        {
            if (graphic.Color.A > 0)
                graphic.Paint(this);
        }
    }

    private void Clip(UiArea area)
    {
        var (one, other) = (Plane.Place(area.Min), Plane.Place(area.Max));
        var min = Vector2.Min(one, other);
        var clip = new UiArea(min, Vector2.Max(one, other) - min);
        _clip = (_clip ?? new UiArea(Vector2.Zero, _pixels)).Common(clip);
    }
}
