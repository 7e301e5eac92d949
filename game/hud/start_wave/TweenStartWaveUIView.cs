/*
 * Plays a ButtonBounce loop on the button and its line while the view is enabled; the bounce is
 * created in OnInitializing, and until then enabling or disabling does nothing.
 */
namespace Game.UI;

public sealed class TweenStartWaveUIView : StartWaveUIView
{
    [Authored] private readonly UiRect _buttonRT = null!;
    [Authored] private readonly UiRect _buttonLineRT = null!;
    [Authored] private readonly float _lineMotionDiapason = 160;

    private ButtonBounce? _buttonLine;

    public override void OnInitializing() => _buttonLine = new ButtonBounce(_buttonRT, _buttonLineRT);

    public override void OnInitedEnable() => _buttonLine?.PlayLoop(_lineMotionDiapason);

    public override void OnInitedDisable() => _buttonLine?.Stop();
}
