/*
 * Starts the arrows when the panel appears, with the authored offset, duration and easing. The
 * ProgressArrow is made in OnInitializing, which has to run before the handlers that use it.
 */
namespace Game.UI;

/// <summary>Any station's progress: lets arrows run along the bar.</summary>
public sealed class ArrowsToolProgressionView : ToolProgressionView
{
    [Authored] private readonly UiRect _progressBarArrowPoint = null!;
    [Authored] private readonly float _arrowsXOffset;
    [Authored] private readonly float _arrowsDuration;
    [Authored] private readonly Ease _arrowsCurve;

    private ProgressArrow _progressArrow = null!;

    public override void OnInitializing() => _progressArrow = new ProgressArrow(_progressBarArrowPoint);

    public override void OnSubscribeEvents() => Model.OnAppear += OnAppear;

    public override void OnUnsubscribeEvents()
    {
        Model.OnAppear -= OnAppear;
        // No model event ends the arrows, so they are stopped here.
        _progressArrow.StopArrows();
    }

    private void OnAppear() => _progressArrow.StartArrows(_arrowsXOffset, _arrowsDuration, _arrowsCurve);
}
