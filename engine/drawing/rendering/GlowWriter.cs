using System.Numerics;

namespace Engine;

/// <summary>Writes the soft discs of lamps and of the blobs under moving things.</summary>
internal static class GlowWriter
{
    /// <summary>High enough to lie over all flat patches of the ground.</summary>
    private const float AboveGround = 0.06f;

    public static void Write(MeshBuffer target, Lamp lamp, in CameraPose camera)
    {
        var place = lamp.Transform.Position;
        var brightness = Math.Min(lamp.Intensity, 1.5f);
        var facing = lamp.Color.WithAlpha(0.5f * brightness);
        ShapeWriter.WriteSoftDisc(target, Pass.Clear, place, camera.Right * lamp.Glow, camera.Up * lamp.Glow, facing, isLight: true);

        if (!lamp.GlowsOnGround)
            return;

        // The higher it hangs, the wider and fainter its light falls.
        var height = Math.Max(place.Y, 0);
        var radius = MathF.Sqrt(Math.Max((lamp.Reach * lamp.Reach) - (height * height), 0));
        var below = lamp.Color.WithAlpha(0.35f * brightness * radius / Math.Max(lamp.Reach, 0.01f));
        WriteOnGround(target, place, radius, below, isLight: true);
    }

    public static void Write(MeshBuffer target, SoftShadow shadow, in Frustum frustum)
    {
        var place = shadow.Transform.Position;

        if (frustum.Sees(Bounds.Around(place, new Vector3(shadow.Radius * 2))))
            WriteOnGround(target, place, shadow.Radius, Color.Black.WithAlpha(shadow.Darkness), isLight: false);
    }

    private static void WriteOnGround(MeshBuffer target, Vector3 place, float radius, Color color, bool isLight) =>
        ShapeWriter.WriteSoftDisc(
            target, Pass.Clear, place with { Y = AboveGround }, Vector3.UnitX * radius, Vector3.UnitZ * radius, color, isLight);
}
