/*
 * Hands a getter, a setter and the target to the Tweens of the target's own world, which makes the
 * tween.
 */
namespace Engine;

/// <summary>Changes cameras, highlights and lines.</summary>
public static class DrawingTweens
{
    extension(VirtualCamera camera)
    {
        // The static lambdas capture nothing and get the camera as an argument, so no closure is
        // allocated per call.
        public Tween TweenFieldOfView(float to, float seconds, float? from = null) =>
            camera.World.Tweens.Value(camera, static c => c.FieldOfView, static (c, value) => c.FieldOfView = value, to, seconds, from);
    }

    extension(Highlight highlight)
    {
        public Tween TweenOverlay(float to, float seconds, float? from = null) =>
            highlight.World.Tweens.Value(highlight, static h => h.Overlay, static (h, value) => h.Overlay = value, to, seconds, from);
    }

    extension(LineRenderer line)
    {
        public Tween TweenColor(Color to, float seconds, Color? from = null) =>
            line.World.Tweens.Value(line, static l => l.Color, static (l, value) => l.Color = value, to, seconds, from);
    }
}
