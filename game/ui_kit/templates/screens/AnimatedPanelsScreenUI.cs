/*
 * Collapses a screen's panels to scale 0 and grows them one by one in a routine. Show collapses
 * them before it starts the routine, so a repeated Show begins afresh. Hide only stops the motion
 * and leaves the panels at their present scale for the base class to hide, while HideInstant
 * collapses them too.
 */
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
        // Stopping the routine keeps further panels from starting; tweens already begun run on
        // their own and are killed below.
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
            // With the defaults, panels begin at 0.15, 0.3 and 0.45 seconds and take 0.3 each, so
            // neighbours overlap.
            yield return Wait.RealSeconds(panel.appearElementDelay);
            panel.elementTransform.TweenScale(panel.endValue, panel.appearElementTime, from: panel.startValue).Ease(panel.appearElementEase);
        }
    }
}

[Authored]
public sealed class UIElementAppearData
{
    [MainValue]
    public Transform elementTransform { get; init; } = null!;

    public float startValue { get; init; }

    public float endValue { get; init; } = 1;

    public float appearElementTime { get; init; } = 0.3f;

    /// <summary>Real seconds after the panel before has begun.</summary>
    public float appearElementDelay { get; init; } = 0.15f;

    public Ease appearElementEase { get; init; } = Ease.OutBack;
}

public class BaseEndScreenUI : AnimatedPanelsScreenUI;
