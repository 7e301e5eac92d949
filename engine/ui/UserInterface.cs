using System.Numerics;

namespace Engine;

/// <summary>Brings pointer events to the elements of all canvases, lays them out and draws them over the scene.</summary>
public sealed class UserInterface
{
    private const int MostRounds = 5;

    private readonly World _world;
    private readonly List<Canvas> _canvases = [];
    private Sprite? _dot;
    private readonly List<IArranged> _arranged = [];

    internal UserInterface(World world)
    {
        _world = world;
        Fonts = new FontLibrary(world);
        world.Assets.AddSharedKind("icons", [".svg", ".png"], Sprite.Load);
    }

    /// <summary>
    /// Whether the primary pointer was over a control, a panel or a cover when the frame began. Pictures that take no
    /// touches don't count.
    /// </summary>
    public bool IsPointerOver { get; private set; }

    internal FontLibrary Fonts { get; }

    /// <summary>A white disc.</summary>
    internal Sprite Dot => _dot ??= _world.Assets.Get<Sprite>("disc");

    internal UiPainter Painter { get; } = new();

    /// <summary>Brings all layouts up to date now, so that sizes can be read in the same frame in which texts were changed.</summary>
    public void Rebuild()
    {
        // Parents were enabled before their children, so going backwards sizes the content before its frame.
        // A frame that stretches its content asks for another round.
        for (var round = 0; round < MostRounds && ArrangeAll(); round++)
        {
        }
    }

    /// <summary>The topmost element that takes a touch at a point of the screen.</summary>
    public UiRect? ElementAt(Vector2 point)
    {
        for (var i = _canvases.Count - 1; i >= 0; i--)
        {
            if (UiHit.Find(_canvases[i], point) is { } element)
                return element;
        }

        return null;
    }

    /// <summary>Where a point of an element is seen on the screen; nowhere if it lies behind the camera or on no canvas.</summary>
    /// <param name="share">From (0, 0), the element's lower left corner, to (1, 1).</param>
    public static Vector2? PlaceOf(UiRect element, Vector2 share)
    {
        Canvas? outermost = null;

        for (Transform? at = element; at is not null; at = at.Parent)
            outermost = (at as UiRect)?.Parts.Canvas ?? outermost;

        return outermost?.PlaneOf(element)?.Place(element.Area.Min + (element.Area.Size * share));
    }

    /// <summary>Paints all canvases and hands their quads to a device. The open window calls this once a frame.</summary>
    public void Draw(IUiDevice device, int pixelWidth, int pixelHeight) => Painter.Paint(_canvases, device, pixelWidth, pixelHeight);

    internal void Add(Canvas canvas)
    {
        _canvases.Add(canvas);
        Sort();
    }

    internal void Remove(Canvas canvas) => _canvases.Remove(canvas);

    internal void Add(IArranged item) => _arranged.Add(item);

    internal void Remove(IArranged item) => _arranged.Remove(item);

    internal void DeliverPointer()
    {
        foreach (var finger in _world.Pointer.Fingers)
        {
            var element = finger.IsLost ? null : ElementAt(finger.Position);

            if (finger == _world.Pointer.Primary)
                IsPointerOver = element is not null;

            finger.Press.Deliver(finger, element, finger == _world.Pointer.Primary ? _world.Pointer.Wheel : 0);
        }
    }

    private bool ArrangeAll()
    {
        var hasChanged = false;

        for (var i = _arranged.Count - 1; i >= 0; i--)
            hasChanged |= _arranged[i].Arrange();

        return hasChanged;
    }

    internal void Layout()
    {
        foreach (var canvas in _canvases)
            canvas.Fit();

        Sort();
        Rebuild();
    }

    /// <summary>From the lowest to the topmost. The order hardly changes between frames, which suits this way of sorting.</summary>
    private void Sort()
    {
        for (var i = 1; i < _canvases.Count; i++)
        {
            var canvas = _canvases[i];
            var place = i;

            for (; place > 0 && canvas.IsBelow(_canvases[place - 1]); place--)
                _canvases[place] = _canvases[place - 1];

            _canvases[place] = canvas;
        }
    }
}
