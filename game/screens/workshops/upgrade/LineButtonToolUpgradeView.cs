namespace Game.UI;

/// <summary>Any workshop's offer: lets the apply button breathe and shine while the price can be paid.</summary>
public sealed class LineButtonToolUpgradeView : ToolUpgradeView
{
    [Authored] private readonly UiRect _buttonRT = null!;
    [Authored] private readonly UiRect _buttonLineRT = null!;

    /// <summary>The shine starts and ends so far from the middle.</summary>
    [Authored] private readonly float _lineMotionDiapason;

    private ButtonBounce _bounce = null!;

    public override void OnInitializing() => _bounce = new ButtonBounce(_buttonRT, _buttonLineRT);

    public override void OnSubscribeEvents()
    {
        Model.OnUpgradableButton += OnUpgradableButton;
        Model.OnUnupgradableButton += _bounce.Stop;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnUpgradableButton -= OnUpgradableButton;
        Model.OnUnupgradableButton -= _bounce.Stop;
        _bounce.Stop();
    }

    private void OnUpgradableButton() => _bounce.PlayLoop(_lineMotionDiapason);
}
