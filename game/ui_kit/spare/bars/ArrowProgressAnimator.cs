/*
 * Wraps the authored point in one ProgressArrow when the component is created, starts it on enable
 * with the authored offset, duration and curve, and stops it on disable, so the arrows run only
 * while the component is enabled.
 */
using Game.UI;

namespace Game.Components;

/// <summary>Runs arrows along a bar while it is shown.</summary>
public sealed class ArrowProgressAnimator : Component
{
    [Authored] private readonly UiRect _progressBarArrowPoint = null!;
    [Authored] private readonly float _arrowsXOffset;
    [Authored] private readonly float _arrowsDuration = 1;
    [Authored] private readonly Ease _arrowsCurve = Ease.Linear;

    private ProgressArrow _progressArrow = null!;

    protected override void OnCreate() => _progressArrow = new ProgressArrow(_progressBarArrowPoint);

    protected override void OnEnable() => _progressArrow.StartArrows(_arrowsXOffset, _arrowsDuration, _arrowsCurve);

    protected override void OnDisable() => _progressArrow.StopArrows();
}
