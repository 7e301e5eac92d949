namespace Game.UI;

/// <summary>Lets the button breathe and shine while the upgrade is affordable.</summary>
public sealed class TweenButtonTurretUpgradeView : TurretUpgradeView
{
    [Authored] private readonly UiRect _buttonRT = null!;
    [Authored] private readonly UiRect _buttonLineRT = null!;

    /// <summary>How far the shine travels to each side of the middle.</summary>
    [Authored] private readonly float _lineMotionDiapason;

    private ButtonBounce _bounce = null!;

    public override void OnInitializing() => _bounce = new ButtonBounce(_buttonRT, _buttonLineRT);

    public override void OnSubscribeEvents()
    {
        Model.OnUpgradableButton += Breathe;
        Model.OnUnupgradableButton += _bounce.Stop;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnUpgradableButton -= Breathe;
        Model.OnUnupgradableButton -= _bounce.Stop;
        _bounce.Stop();
    }

    private void Breathe() => _bounce.PlayLoop(_lineMotionDiapason);
}
