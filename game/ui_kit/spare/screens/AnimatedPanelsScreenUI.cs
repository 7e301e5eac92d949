/*
 * Adds a staggered pop-in of panels to a fading screen. Show shrinks them to nothing and starts a
 * routine that scales them up in list order.
 */
using Game.UI;

namespace Brimvale.UI;

/// <summary>A screen whose panels pop in one after the other.</summary>
public class AnimatedPanelsScreenUI : BaseCanvasGroupUI
{
    [Authored] private readonly List<UIElementAppearData> panels = [];

    private Routine? _appearing;

    public override void Show()
    {
        base.Show();
        Collapse();
        _appearing = Run(Appear());
    }

    public override void Hide()
    {
        // Only stops the panels, so they keep their present size while the screen fades out;
        // HideInstant shrinks them as well.
        StopPanels();
        base.Hide();
    }

    public override void HideInstant()
    {
        Collapse();
        base.HideInstant();
    }

    private void StopPanels()
    {
        Stop(_appearing);

        foreach (var panel in panels)
            World.Tweens.Kill(panel.elementTransform);
    }

    private void Collapse()
    {
        StopPanels();

        foreach (var panel in panels)
            panel.elementTransform.LocalScale = Vector3.Zero;
    }

    private IEnumerator<Wait> Appear()
    {
        foreach (var panel in panels)
        {
            // Delays add up: 0.2 and 0.3 start the second panel at 0.5 seconds, even if the first
            // is still growing.
            yield return Wait.RealSeconds(panel.appearElementDelay);
            panel.elementTransform.TweenScale(panel.endValue, panel.appearElementTime, from: panel.startValue).Ease(panel.appearElementEase);
        }
    }
}

public class BaseEndScreenUI : AnimatedPanelsScreenUI;
