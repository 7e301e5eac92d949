using System.Numerics;

namespace Engine;

/// <summary>Writes the sky as bands of colour behind everything else, as far as it is in view.</summary>
internal static class SkyWriter
{
    private const int Bands = 12;

    /// <summary>Degrees above the horizon at which the sky has reached its highest colour.</summary>
    private const float Top = 40;

    public static void Write(MeshBuffer target, SceneLight light, in CameraPose camera)
    {
        var first = target.VertexCount;

        if (Elevation(camera, 1) <= 0)
            return;

        var vertices = target.TakeVertices((Bands + 1) * 2);

        for (var band = 0; band <= Bands; band++)
        {
            var y = (2f * band / Bands) - 1;
            var height = Math.Clamp(Elevation(camera, y) / Top, 0, 1);
            var color = Color.Blend(light.Horizon, light.Zenith, height * (2 - height)).ToBytes();
            vertices[band * 2] = new SceneVertex(new Vector3(-1, y, 1), 0, color, 0);
            vertices[(band * 2) + 1] = new SceneVertex(new Vector3(1, y, 1), 0, color, 0);

            if (band > 0)
                target[Pass.Sky].AddQuad(first + (band * 2) - 2, first + (band * 2) - 1, first + (band * 2) + 1, first + (band * 2));
        }
    }

    /// <summary>How many degrees above the horizon a row of the picture looks, from -1 at the bottom to 1 at the top.</summary>
    private static float Elevation(in CameraPose camera, float row)
    {
        var direction = camera.Forward + (camera.Up * (row * MathF.Tan(camera.FieldOfView / 2 * Angles.ToRadians)));
        return MathF.Asin(direction.Direction().Y) * Angles.ToDegrees;
    }
}
