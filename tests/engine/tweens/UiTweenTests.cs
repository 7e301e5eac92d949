/*
 * Runs the tweens for interface elements side by side on one object and compares them at the
 * start, halfway and at the end, so that position, size, opacity, fill and typed text are shown
 * not to disturb each other.
 */
using System.Numerics;
using Engine;

namespace Tests.Tweens;

public sealed class UiTweenTests : IDisposable
{
    private readonly TestWorld _world = new();

    [Fact]
    public void Elements_move_fade_and_type()
    {
        var rect = new UiRect();
        var element = new SceneObject(_world.World, "element", rect);
        var label = element.Add<Label>();
        var image = element.Add<Image>();
        var group = element.Add<CanvasGroup>();
        label.Text = "old";

        rect.TweenAnchoredY(40, 1, from: 20).Ease(Ease.Linear);
        rect.TweenWidth(200, 1).Ease(Ease.Linear);
        group.TweenAlpha(0, 1).Ease(Ease.Linear);
        image.TweenAlpha(0, 1).Ease(Ease.Linear);
        image.TweenFill(0, 1).Ease(Ease.Linear);
        label.TweenText("<b>four</b>", 1).Ease(Ease.Linear);
        // The given start and the emptied text are in place before the first frame. The tags stand
        // complete from the beginning.
        Assert.Equal(("<b></b>", 20f), (label.Text, rect.AnchoredPosition.Y));

        _world.Run(0.5f);
        Assert.Equal((30, 150, 0.5f, 0.5f, 0.5f), (Round(rect.AnchoredPosition.Y), Round(rect.Size.X), Round(group.Alpha), Round(image.Alpha), Round(image.Fill)));
        // Only the letters between the tags are counted: half of four gives "fo", and the markup
        // is never cut.
        Assert.Equal("<b>fo</b>", label.Text);

        _world.Run(0.5f);
        Assert.Equal((new Vector2(0, 40), "<b>four</b>"), (rect.AnchoredPosition, label.Text));
    }

    public void Dispose() => _world.Dispose();

    private static float Round(float value) => MathF.Round(value, 3);
}
