namespace Game.UI;

/// <summary>Lets the apply button breathe and shine.</summary>
public sealed class TweenButtonFixPanelView : FixPanelView
{
    [Authored] private readonly UiRect _buttonRT = null!;
    [Authored] private readonly UiRect _buttonLineRT = null!;

    /// <summary>Canvas units that the shine moves to either side of the button's middle.</summary>
    [Authored] private readonly float _lineMotionDiapason;

    private ButtonBounce ButtonBounce => field ??= new ButtonBounce(_buttonRT, _buttonLineRT);

    public override void OnInitedEnable() => ButtonBounce.PlayLoop(_lineMotionDiapason);

    public override void OnInitedDisable() => ButtonBounce.Stop();
}
