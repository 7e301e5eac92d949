using System.Numerics;

namespace Engine;

/// <summary>Writes the sky as bands of colour behind everything else, as far as it is in view.</summary>
internal static class SkyWriter
{
    private const int Bands = 24;
    private const int DiscSides = 32;

    /// <summary>Degrees above the horizon at which the sky has reached its highest colour.</summary>
    private const float Top = 40;

    private static readonly Color DiscColor = Color.Parse("#FFF6D2");

    /// <summary>The sun and its halo from the middle outwards: each ring's radius in radii of the disc, and how much it covers the sky.</summary>
    private static readonly (float Radius, float Cover)[] DiscRings = [(0, 1), (1, 1), (1.06f, 0.6f), (1.8f, 0.32f), (3, 0.13f), (4.6f, 0.03f), (6.5f, 0)];

    public static void Write(MeshBuffer target, SceneLight light, in CameraPose camera, float aspect)
    {
        var first = target.VertexCount;

        if (Elevation(camera, aspect, 1) <= 0)
            return;

        var vertices = target.TakeVertices((Bands + 1) * 2);

        for (var band = 0; band <= Bands; band++)
        {
            var y = (2f * band / Bands) - 1;
            var color = SkyColor(light, Elevation(camera, aspect, y)).ToBytes();
            vertices[band * 2] = new SceneVertex(new Vector3(-1, y, 1), 0, color, 0);
            vertices[(band * 2) + 1] = new SceneVertex(new Vector3(1, y, 1), 0, color, 0);

            if (band > 0)
                target[Pass.Sky].AddQuad(first + (band * 2) - 2, first + (band * 2) - 1, first + (band * 2) + 1, first + (band * 2));
        }

        if (light.DiscRadius > 0)
            WriteDisc(target, light, camera, aspect);
    }

    private static void WriteDisc(MeshBuffer target, SceneLight light, in CameraPose camera, float aspect)
    {
        var toSun = Angles.ToRotation(new Vector3(-light.DiscHeight, light.SunTurn, 0));

        // Further aside it is out of view, and parts of the halo would lie behind the camera.
        if (Maths.AngleBetween(Vector3.Transform(Vector3.UnitZ, toSun), camera.Forward) > 85 - (light.DiscRadius * DiscRings[^1].Radius))
            return;

        var toClip = (camera with { Position = Vector3.Zero }).ViewProjection(aspect);
        var first = target.VertexCount;
        var vertices = target.TakeVertices(DiscRings.Length * DiscSides);

        for (var i = 0; i < vertices.Length; i++)
        {
            var (radius, cover) = DiscRings[i / DiscSides];
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / DiscSides);
            var aside = new Vector2(cos, sin) * MathF.Tan(radius * light.DiscRadius * Angles.ToRadians);
            var direction = Vector3.Transform(new Vector3(aside, 1), toSun).Direction();
            var clip = Vector4.Transform(direction, toClip);

            // The bands go by the row of the picture, and so must the halo, or its rim would show.
            var color = Color.Blend(SkyColor(light, Elevation(camera, aspect, clip.Y / clip.W)), DiscColor, cover);
            vertices[i] = new SceneVertex(new Vector3(clip.X / clip.W, clip.Y / clip.W, 1), 0, color.ToBytes(), 0);

            var (here, next) = (first + i, first + i + ((i + 1) % DiscSides == 0 ? 1 - DiscSides : 1));

            if (i >= DiscSides)
                target[Pass.Sky].AddQuad(here - DiscSides, here, next, next - DiscSides);
        }
    }

    private static Color SkyColor(SceneLight light, float elevation)
    {
        var height = Math.Clamp(elevation / Top, 0, 1);
        return Color.Blend(light.Horizon, light.Zenith, height * (2 - height));
    }

    /// <summary>How many degrees above the horizon a row of the picture looks, from -1 at the bottom to 1 at the top.</summary>
    private static float Elevation(in CameraPose camera, float aspect, float row)
    {
        var direction = camera.Forward + (camera.Up * (row * camera.HalfHeight(aspect)));
        return MathF.Asin(direction.Direction().Y) * Angles.ToDegrees;
    }
}
