using System.Numerics;

namespace Engine;

/// <summary>
/// Lays a shadow map flat on a stretch of ground: every point is entered where its shadow falls, with its height as depth.
/// So the map covers just the ground in view, and its pixels are the same size everywhere.
/// </summary>
internal readonly struct ShadowSpace
{
    private const float Top = 24;
    private const float Bottom = -4;

    /// <summary>Shadows of things up to this height fall into the map even if only their tops are in view.</summary>
    private const float TallestReceiver = 2;

    /// <summary>How far a shadow reaches for each metre of height.</summary>
    private readonly Vector2 _slope;

    private ShadowSpace(GroundRect region, Vector3 towardsSun)
    {
        (Region, TowardsSun) = (region, towardsSun);
        _slope = SlopeOf(towardsSun);

        var scale = new Vector2(2) / region.Size;
        var center = (region.Min + region.Max) / 2;
        const float Depth = -2 / (Top - Bottom);

        ToClip = new Matrix4x4(
            scale.X, 0, 0, 0,
            -_slope.X * scale.X, -_slope.Y * scale.Y, Depth, 0,
            0, scale.Y, 0, 0,
            -center.X * scale.X, -center.Y * scale.Y, -1 - (Top * Depth), 1);
    }

    public GroundRect Region { get; }

    public Vector3 TowardsSun { get; }

    /// <summary>From a shadow to what throws it.</summary>
    public Vector3 Upwards => new(_slope.X, 1, _slope.Y);

    /// <summary>For drawing the map.</summary>
    public Matrix4x4 ToClip { get; }

    /// <summary>For reading it.</summary>
    public Matrix4x4 ToTexture => ToClip * Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.5f);

    /// <summary>Around some ground and a margin to walk in.</summary>
    public static ShadowSpace Around(GroundRect ground, float margin, Vector3 towardsSun)
    {
        // Steps of whole metres keep the pixels, and so the edges of all shadows, in their places.
        var wide = ground.Grown(margin);
        return new ShadowSpace(new GroundRect(Floor(wide.Min), Floor(wide.Max) + Vector2.One), towardsSun);
    }

    /// <summary>The ground whose shadows a camera can see, up to so many metres away.</summary>
    public static GroundRect VisibleGround(in CameraPose camera, float aspect, float reach, Vector3 towardsSun)
    {
        var height = camera.HalfHeight(aspect);
        var lifted = SlopeOf(towardsSun) * TallestReceiver;
        var seen = GroundRect.Empty;

        for (var corner = 0; corner < 4; corner++)
        {
            var ray = new Vector3(corner % 2 == 0 ? -height * aspect : height * aspect, corner < 2 ? -height : height, 1);
            var direction = Vector3.Transform(ray, camera.Rotation);
            var untilGround = direction.Y < 0 ? -camera.Position.Y / direction.Y : reach;
            var ground = Flat(camera.Position + (direction * Math.Clamp(untilGround, 0, reach)));
            seen = seen.With(ground).With(ground - lifted);
        }

        return seen;
    }

    /// <summary>The ground that a box darkens.</summary>
    public GroundRect ShadowOf(in Bounds bounds)
    {
        var low = new GroundRect(Flat(bounds.Min), Flat(bounds.Max));
        return new GroundRect(low.Min - (_slope * bounds.Min.Y), low.Max - (_slope * bounds.Min.Y))
            .With(new GroundRect(low.Min - (_slope * bounds.Max.Y), low.Max - (_slope * bounds.Max.Y)));
    }

    /// <summary>A rectangle in pixels of a map of this size, cut off at its edges.</summary>
    public (int X, int Y, int Width, int Height) ToPixels(GroundRect rect, int size)
    {
        var min = Vector2.Clamp((rect.Min - Region.Min) / Region.Size, Vector2.Zero, Vector2.One) * size;
        var max = Vector2.Clamp((rect.Max - Region.Min) / Region.Size, Vector2.Zero, Vector2.One) * size;
        var (x, y) = ((int)min.X, (int)min.Y);
        return (x, y, (int)MathF.Ceiling(max.X) - x, (int)MathF.Ceiling(max.Y) - y);
    }

    /// <summary>A setting sun would stretch shadows without end.</summary>
    private static Vector2 SlopeOf(Vector3 towardsSun) => Flat(towardsSun) / Math.Max(towardsSun.Y, 0.2f);

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Z);

    private static Vector2 Floor(Vector2 point) => new(MathF.Floor(point.X), MathF.Floor(point.Y));
}
