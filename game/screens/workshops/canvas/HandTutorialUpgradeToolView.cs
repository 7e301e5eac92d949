namespace Game.UI;

/// <summary>Points the tutorial's hand at the apply button, and later at the claim button.</summary>
public sealed class HandTutorialUpgradeToolView : UpgradeCanvasView
{
    [Authored, FillsItself] private readonly HandTutorial _handTutorial = null!;
    [Authored] private readonly UiRect _upgradeHandPoint = null!;
    [Authored] private readonly UiRect _claimHandPoint = null!;

    public override void OnInitializing() => _handTutorial.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnUpgradeHandTutorial += OnUpgradeHandTutorial;
        Model.OnClaimHandTutorial += OnClaimHandTutorial;
        Model.OnHandTutorialDeactivate += _handTutorial.Hide;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnUpgradeHandTutorial -= OnUpgradeHandTutorial;
        Model.OnClaimHandTutorial -= OnClaimHandTutorial;
        Model.OnHandTutorialDeactivate -= _handTutorial.Hide;
    }

    private void OnUpgradeHandTutorial() => _handTutorial.PressSoonAt(_upgradeHandPoint, this);

    private void OnClaimHandTutorial() => _handTutorial.PressSoonAt(_claimHandPoint, this);
}
