/*
 * Lays cross-sections along a line or trail and hands them to ShapeWriter, which receives them all
 * for Pass.Clear. Across gives each its sideways direction, at right angles to both the ribbon and
 * the view.
 */
using System.Numerics;

namespace Engine;

/// <summary>Writes lines and trails as ribbons whose flat side faces the camera.</summary>
internal static class RibbonWriter
{
    public static void Write(MeshBuffer target, LineRenderer line, in CameraPose camera)
    {
        var from = line.Transform.PointToWorld(line.From);
        var to = line.Transform.PointToWorld(line.To);
        var color = line.Color * (line.Material?.BaseColor ?? Color.White);
        var across = Across(to - from, from, camera);
        // At least one step, so a line with a single width still gets both ends.
        var steps = Math.Max(line.Widths.Length - 1, 1);

        // The cross product vanishes for a line without length or one aimed at the eye.
        if (color.A <= 0 || across == Vector3.Zero)
            return;

        for (var i = 0; i <= steps; i++)
        {
            var width = line.Widths.Length == 0 ? 0 : line.Widths[Math.Min(i, line.Widths.Length - 1)];
            ShapeWriter.WriteRibbon(target, Pass.Clear, Vector3.Lerp(from, to, (float)i / steps), across * width / 2, color, begins: i == 0);
        }
    }

    /// <summary>
    /// Needs two points or more. Strength runs from 0 at the first to 1 at the last, fading width
    /// and alpha together.
    /// </summary>
    public static void Write(MeshBuffer target, Trail trail, in CameraPose camera)
    {
        for (var i = 0; i < trail.Way.Count; i++)
        {
            var here = trail.Way[i].Position;
            var direction = i == 0 ? trail.Way[1].Position - here : here - trail.Way[i - 1].Position;
            var strength = (float)i / (trail.Way.Count - 1);
            var across = Across(direction, here, camera) * (trail.Width * strength / 2);
            ShapeWriter.WriteRibbon(target, Pass.Clear, here, across, trail.Color.WithAlpha(trail.Color.A * strength), begins: i == 0);
        }
    }

    private static Vector3 Across(Vector3 direction, Vector3 place, in CameraPose camera) =>
        Vector3.Cross(direction, place - camera.Position).Direction();
}
