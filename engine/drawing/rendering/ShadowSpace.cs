using System.Numerics;

namespace Engine;

/// <summary>
/// Lays the shadow map flat on the ground: every point is entered where its shadow falls, with its height as depth.
/// So the map covers just the ground in view, its pixels are the same size everywhere, and it stays put as the camera moves.
/// </summary>
internal sealed class ShadowSpace(int size)
{
    private const float Top = 24;
    private const float Bottom = -4;

    /// <summary>Shadows of things up to this height fall into the map even if only their tops are in view.</summary>
    private const float TallestReceiver = 2;

    /// <summary>Metres that the camera may go before the map has to follow.</summary>
    private const float Margin = 4;

    private Vector3 _towardsSun;
    private Vector2 _slope;

    /// <summary>The ground that the map covers.</summary>
    public GroundRect Region { get; private set; } = GroundRect.Empty;

    /// <summary>For drawing the map.</summary>
    public Matrix4x4 ToClip { get; private set; }

    /// <summary>For reading it.</summary>
    public Matrix4x4 ToTexture { get; private set; }

    /// <summary>Moves the map if need be. True means that everything in it has to be drawn anew.</summary>
    public bool Fit(in CameraPose camera, float aspect, float reach, Vector3 towardsSun)
    {
        // A setting sun would stretch shadows without end.
        if (towardsSun.Y < 0.2f)
            towardsSun = Vector3.Normalize(towardsSun with { Y = 0.2f });

        var turned = Vector3.Dot(towardsSun, _towardsSun) < 0.99999f;
        var slope = turned ? new Vector2(towardsSun.X, towardsSun.Z) / towardsSun.Y : _slope;
        var needed = VisibleGround(camera, aspect, reach, slope);

        if (!turned && Region.Contains(needed) && Region.Size.X < needed.Size.X + (4 * Margin))
            return false;

        if (turned)
            (_towardsSun, _slope) = (towardsSun, slope);

        // Steps of whole metres keep the pixels, and so the edges of all shadows, in their places.
        Region = new GroundRect(Floor(needed.Min - new Vector2(Margin)), Floor(needed.Max + new Vector2(Margin + 1)));
        SetMatrices();
        return true;
    }

    /// <summary>The ground that a box darkens.</summary>
    public GroundRect ShadowOf(in Bounds bounds)
    {
        var low = new GroundRect(Flat(bounds.Min), Flat(bounds.Max));
        return new GroundRect(low.Min - (_slope * bounds.Min.Y), low.Max - (_slope * bounds.Min.Y))
            .With(new GroundRect(low.Min - (_slope * bounds.Max.Y), low.Max - (_slope * bounds.Max.Y)));
    }

    /// <summary>A rectangle in pixels of the map, cut off at its edges.</summary>
    public (int X, int Y, int Width, int Height) ToPixels(GroundRect rect)
    {
        var min = Vector2.Clamp((rect.Min - Region.Min) / Region.Size, Vector2.Zero, Vector2.One) * size;
        var max = Vector2.Clamp((rect.Max - Region.Min) / Region.Size, Vector2.Zero, Vector2.One) * size;
        var (x, y) = ((int)min.X, (int)min.Y);
        return (x, y, (int)MathF.Ceiling(max.X) - x, (int)MathF.Ceiling(max.Y) - y);
    }

    private void SetMatrices()
    {
        var scale = new Vector2(2) / Region.Size;
        var center = (Region.Min + Region.Max) / 2;
        const float Depth = -2 / (Top - Bottom);

        ToClip = new Matrix4x4(
            scale.X, 0, 0, 0,
            -_slope.X * scale.X, -_slope.Y * scale.Y, Depth, 0,
            0, scale.Y, 0, 0,
            -center.X * scale.X, -center.Y * scale.Y, -1 - (Top * Depth), 1);

        ToTexture = ToClip * Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.5f);
    }

    private static GroundRect VisibleGround(in CameraPose camera, float aspect, float reach, Vector2 slope)
    {
        var height = MathF.Tan(camera.FieldOfView / 2 * Angles.ToRadians);
        var seen = GroundRect.Empty;

        for (var corner = 0; corner < 4; corner++)
        {
            var ray = new Vector3(corner % 2 == 0 ? -height * aspect : height * aspect, corner < 2 ? -height : height, 1);
            var direction = Vector3.Transform(ray, camera.Rotation);
            var untilGround = direction.Y < 0 ? -camera.Position.Y / direction.Y : reach;
            var ground = Flat(camera.Position + (direction * Math.Clamp(untilGround, 0, reach)));
            seen = seen.With(ground).With(ground - (slope * TallestReceiver));
        }

        return seen;
    }

    private static Vector2 Flat(Vector3 point) => new(point.X, point.Z);

    private static Vector2 Floor(Vector2 point) => new(MathF.Floor(point.X), MathF.Floor(point.Y));
}
