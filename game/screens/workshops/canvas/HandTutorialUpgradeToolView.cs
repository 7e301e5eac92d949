namespace Game.UI;

/// <summary>Points the tutorial's hand at the apply button, and later at the claim button.</summary>
public sealed class HandTutorialUpgradeToolView : UpgradeCanvasView
{
    [Authored, FillsItself] private readonly HandTutorial _handTutorial = null!;
    [Authored] private readonly UiRect _upgradeHandPoint = null!;
    [Authored] private readonly UiRect _claimHandPoint = null!;

    private Routine? _delayedHandTutorial;

    public override void OnInitializing() => _handTutorial.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnUpgradeHandTutorial += OnUpgradeHandTutorial;
        Model.OnClaimHandTutorial += OnClaimHandTutorial;
        Model.OnHandTutorialDeactivate += OnHandTutorialDeactivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnUpgradeHandTutorial -= OnUpgradeHandTutorial;
        Model.OnClaimHandTutorial -= OnClaimHandTutorial;
        Model.OnHandTutorialDeactivate -= OnHandTutorialDeactivate;
    }

    private void OnUpgradeHandTutorial() => PlayTutorial(_upgradeHandPoint);

    private void OnClaimHandTutorial() => PlayTutorial(_claimHandPoint);

    private void OnHandTutorialDeactivate()
    {
        Stop(_delayedHandTutorial);
        _handTutorial.Deactivate();
    }

    private void PlayTutorial(UiRect point)
    {
        Stop(_delayedHandTutorial);
        _delayedHandTutorial = Run(PointAt(point));
    }

    private IEnumerator<Wait> PointAt(UiRect point)
    {
        yield return Wait.Seconds(GameConfig.Instance.UI.HandTutorial.AppearDelay);
        _handTutorial.Activate();
        _handTutorial.PlayPressAt(point, isFreeParent: false);
    }
}
