/*
 * Relays turret choices and tutorial hints to the upgrade screen while this state is current.
 */
using Game.Events;
using Game.UI;

namespace Game.Core;

/// <summary>The choice of a turret.</summary>
public sealed class UpgradeUIState : BaseConcreteUIState<UpgradeUIConroller>
{
    public UpgradeUIState(UISMController controller, UpgradeUIConroller uiController) : base(controller, uiController) => Listeners
        .On<UIEvents.OnUpgradesChoiceSet>(e =>
        {
            // The ID and the turrets go in before Appear, so the screen is filled by the time it
            // is told to come up.
            uiController.Init(e.ID);
            uiController.SetChoices(e.Turrets);
            uiController.Appear();
        })
        .On<TutorialEvents.OnTurretClickHandTutorial>(_ => uiController.TurretSelectHandTutorial())
        .On<TutorialEvents.OnTurretGetHandTutorial>(_ =>
        {
            // The hint for selecting is taken down before the one for getting the turret starts.
            uiController.HandTutorialDeactivate();
            uiController.TurretGetHandTutorial();
        });
}
