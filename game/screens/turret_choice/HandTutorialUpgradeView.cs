/*
 * Switches the tutorial's hand on at one of two authored points and off again, as the model's
 * events ask. Both pointing events end in PointAt and differ only in the point they pass. The hand
 * is off from initialization until the first of them arrives.
 */
namespace Game.UI;

/// <summary>Points the tutorial's hand at a choice, and then at the apply button.</summary>
public sealed class HandTutorialUpgradeView : UpgradeUIView
{
    [Authored, FillsItself] private readonly HandTutorial _handTutorial = null!;
    [Authored] private readonly UiRect _turretSelectHandPoint = null!;
    [Authored] private readonly UiRect _turretGetHandPoint = null!;

    public override void OnInitializing() => _handTutorial.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnTurretSelectHandTutorial += PointAtChoice;
        Model.OnTurretGetHandTutorial += PointAtApplyButton;
        Model.OnHandTutorialDeactivate += _handTutorial.Deactivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnTurretSelectHandTutorial -= PointAtChoice;
        Model.OnTurretGetHandTutorial -= PointAtApplyButton;
        Model.OnHandTutorialDeactivate -= _handTutorial.Deactivate;
    }

    private void PointAtChoice() => PointAt(_turretSelectHandPoint);

    private void PointAtApplyButton() => PointAt(_turretGetHandPoint);

    private void PointAt(UiRect point)
    {
        // The hand may still be off from OnInitializing or from a deactivate event, so it is
        // switched on before it plays.
        _handTutorial.Activate();
        _handTutorial.PlayPressAt(point, isFreeParent: true);
    }
}
