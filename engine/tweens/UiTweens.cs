/*
 * Turns changes to canvas elements into tweens of the world that the element belongs to. Nearly
 * all of it hands Tweens.Value the element, a getter, a setter and the end value; the element
 * becomes the tween's target, so killing that target's tweens stops these too. The functions are
 * static and get the element as an argument, so starting a tween captures nothing. Typing text
 * differs: it counts letters and rebuilds the label's text from a local function.
 */
using System.Numerics;

namespace Engine;

/// <summary>Moves, sizes, tints and fills the elements of a canvas. A given <c>from</c> is set at once.</summary>
public static class UiTweens
{
    extension(UiRect rect)
    {
        public Tween TweenAnchored(Vector2 to, float seconds, Vector2? from = null) => rect.Object.World.Tweens.Value(
            rect, static r => r.AnchoredPosition, static (r, value) => r.AnchoredPosition = value, to, seconds, from);

        // The setter reads the position afresh and replaces X alone, so a tween of Y can run on
        // the same element at the same time. TweenAnchored writes both axes and would overrule
        // either.
        public Tween TweenAnchoredX(float to, float seconds, float? from = null) => rect.Object.World.Tweens.Value(
            rect,
            static r => r.AnchoredPosition.X,
            static (r, value) => r.AnchoredPosition = r.AnchoredPosition with { X = value },
            to,
            seconds,
            from);

        public Tween TweenAnchoredY(float to, float seconds, float? from = null) => rect.Object.World.Tweens.Value(
            rect,
            static r => r.AnchoredPosition.Y,
            static (r, value) => r.AnchoredPosition = r.AnchoredPosition with { Y = value },
            to,
            seconds,
            from);

        public Tween TweenWidth(float to, float seconds, float? from = null) => rect.Object.World.Tweens.Value(
            rect, static r => r.SizeOffset.X, static (r, value) => r.SizeOffset = r.SizeOffset with { X = value }, to, seconds, from);
    }

    extension(Graphic graphic)
    {
        public Tween TweenColor(Color to, float seconds, Color? from = null) =>
            graphic.World.Tweens.Value(graphic, static g => g.Color, static (g, value) => g.Color = value, to, seconds, from);

        public Tween TweenAlpha(float to, float seconds, float? from = null) =>
            graphic.World.Tweens.Value(graphic, static g => g.Alpha, static (g, value) => g.Alpha = value, to, seconds, from);
    }

    extension(CanvasGroup group)
    {
        public Tween TweenAlpha(float to, float seconds, float? from = null) =>
            group.World.Tweens.Value(group, static g => g.Alpha, static (g, value) => g.Alpha = value, to, seconds, from);
    }

    extension(Image image)
    {
        public Tween TweenFill(float to, float seconds, float? from = null) =>
            image.World.Tweens.Value(image, static i => i.Fill, static (i, value) => i.Fill = value, to, seconds, from);
    }

    extension(Label label)
    {
        /// <summary>Shows more or less of the text, whose words keep their places meanwhile.</summary>
        public Tween TweenRevealed(float to, float seconds, float? from = null) =>
            label.World.Tweens.Value(label, static l => l.Revealed, static (l, value) => l.Revealed = value, to, seconds, from);

        /// <summary>Empties the label and types a text letter by letter. Tags stay whole.</summary>
        public Tween TweenText(string text, float seconds)
        {
            var typed = new TypedText(text);
            var shown = 0;
            // Done before the tween exists, so the label shows no letters even while a delay runs.
            // A text without letters appears whole here.
            label.Text = typed.First(0);

            // Int makes the setter delegate the target; On puts the label in its place, so that
            // the tween ends with the label and can be stopped through it.
            return label.World.Tweens.Int(0, typed.Length, seconds, Show).On(label);

            void Show(int letters)
            {
                // Counts are rounded, so successive updates often bring the same one; the text is
                // then neither built nor assigned again.
                if (letters != shown)
                    label.Text = typed.First(letters);

                shown = letters;
            }
        }
    }
}
