namespace Game.UI;

/// <summary>
/// The part of the screen that the HUD leaves to the panels of the world. The camera looks ahead of the character, so the panels over
/// one who faces south would slide under the HUD.
/// </summary>
public sealed class RoomBelowHud : Component, IInstaller
{
    /// <summary>Canvas units between a panel and the HUD.</summary>
    private const float Gap = 3;

    /// <summary>A panel that comes down covers what it speaks of, so it rather goes so many times as far aside.</summary>
    private const float AsidePerDown = 2.5f;

    /// <summary>Canvas units that a panel goes aside and comes down at most.</summary>
    private const float Widest = 100, Deepest = 120;

    /// <summary>For each unit beyond that, it goes back up by so many. It would hang over whatever the camera shows elsewhere.</summary>
    private const float UpPerUnit = 2;

    /// <summary>Canvas units a second. A panel that is about to pass the HUD on the other side glides there.</summary>
    private const float Speed = 600;

    /// <summary>What hangs from the upper edge.</summary>
    [Authored] private readonly List<UiRect> _hud = [];

    /// <summary>Hang there as well. Their parent is larger than all of them.</summary>
    [Authored] private readonly UiRect _counters = null!;

    private readonly List<UiArea> _covered = [];
    private readonly Dictionary<UiRect, (Vector3 Way, long Frame)> _ways = [];

    public void InstallBindings(Container container) => container.Bind<RoomBelowHud>().To(this);

    /// <summary>Puts a panel over a point of the world, or as near as it can be seen whole.</summary>
    /// <param name="body">What has to be seen; the panel itself, if left out.</param>
    public void Place(UiRect panel, Vector3 worldPosition, UiRect canvas, UiRect? body = null)
    {
        panel.AnchoredPosition = Converter.ConvertWorldPositionToCanvas(worldPosition, canvas).AsVector2();
        panel.AnchoredPosition += WayFrom(body ?? panel);
    }

    /// <summary>How far a panel has to go from its present place to be seen whole. Ask in every frame.</summary>
    public Vector2 WayFrom(UiRect panel)
    {
        var (way, frame) = (new Vector3(ShortestWayFrom(panel), 0), World.Time.Frame);

        if (_ways.TryGetValue(panel, out var last) && frame <= last.Frame + 1)
            way = Maths.MoveTowards(last.Way, way, Speed * World.Time.RealDelta);

        _ways[panel] = (way, frame);
        return way.AsVector2();
    }

    private Vector2 ShortestWayFrom(UiRect panel)
    {
        if (AreaOf(panel) is not { } area)
            return Vector2.Zero;

        _covered.Clear();

        foreach (var part in _hud)
            Cover(part);

        for (var i = 0; i < _counters.Children.Count; i++)
            Cover((UiRect)_counters.Children[i]);

        var best = new Vector2(0, -DepthOf(area, 0));

        foreach (var part in _covered)
        {
            Try(part.Min.X - Gap - area.Max.X);
            Try(part.Max.X + Gap - area.Min.X);
        }

        var down = Math.Min(-best.Y, Deepest - (UpPerUnit * (-best.Y - Deepest)));
        return best with { Y = -Math.Max(down, 0) };

        void Try(float aside)
        {
            if (Math.Abs(aside) > Widest || area.Min.X + aside < 0 || area.Max.X + aside > World.Screen.Width)
                return;

            var depth = DepthOf(area, aside);

            if (Math.Abs(aside) + (depth * AsidePerDown) < Math.Abs(best.X) - (best.Y * AsidePerDown))
                best = new Vector2(aside, -depth);
        }
    }

    private static UiArea? AreaOf(UiRect rect) =>
        UserInterface.PlaceOf(rect, Vector2.Zero) is { } min && UserInterface.PlaceOf(rect, Vector2.One) is { } max ? new UiArea(min, max - min) : null;

    private void Cover(UiRect part)
    {
        if (part.Object.IsActive && AreaOf(part) is { } covered)
            _covered.Add(covered);
    }

    private float DepthOf(UiArea panel, float aside)
    {
        var depth = 0f;

        foreach (var part in _covered)
        {
            if (panel.Min.X + aside < part.Max.X && panel.Max.X + aside > part.Min.X)
                depth = Math.Max(depth, panel.Max.Y - part.Min.Y + Gap);
        }

        return depth;
    }
}
