/*
 * Ties a UI state to its screen: Enter activates the screen's object and adds the listeners, Exit
 * deactivates it and removes them. A derived state fills Listeners once, in its constructor, with
 * what its screen should answer. Events raised while another state is current are therefore not
 * heard, and whoever wants a screen to react has to bring up its state first.
 */
using Game.Events;
using Game.UI;

namespace Game.Core;

public abstract class BaseUIState(UISMController controller) : BaseState
{
    protected UISMController controller { get; } = controller;
}

/// <summary>Shows a screen as long as it is current.</summary>
public abstract class BaseConcreteUIState<T>(UISMController controller, T uiController) : BaseUIState(controller) where T : Component
{
    protected T uiController { get; } = uiController;

    /// <summary>What the screen hears while it is shown.</summary>
    protected Listeners Listeners { get; } = new();

    public override void Enter()
    {
        // A screen that is missing or destroyed is logged, but the state is entered all the same,
        // so its listeners still work and the machine can move on.
        if (uiController.IsAlive())
            uiController.Object.SetActive(true);
        else
            controller.World.Log.Error($"There is no {typeof(T).Name} to show. Add one to the screens of the scene.");

        Listeners.Add();
    }

    public override void Exit()
    {
        // Asked again, since the screen may have been destroyed while it was shown; this time
        // without an error.
        if (uiController.IsAlive())
            uiController.Object.SetActive(false);

        Listeners.Remove();
    }
}

/// <summary>Before the level starts.</summary>
public sealed class NoneUIState(UISMController controller) : BaseUIState(controller);

/// <summary>The choice of a turret.</summary>
public sealed class UpgradeUIState : BaseConcreteUIState<UpgradeUIConroller>
{
    public UpgradeUIState(UISMController controller, UpgradeUIConroller uiController) : base(controller, uiController) => Listeners
        .On<UIEvents.OnUpgradesChoiceSet>(e =>
        {
            // The choices are set before the screen appears, so it does not come up with those of
            // an earlier upgrade. The event has to follow OnUpgradeProcessStart, which makes this
            // state current.
            uiController.Init(e.ID);
            uiController.SetChoices(e.Turrets);
            uiController.Appear();
        })
        .On<TutorialEvents.OnTurretClickHandTutorial>(_ => uiController.TurretSelectHandTutorial())
        .On<TutorialEvents.OnTurretGetHandTutorial>(_ =>
        {
            uiController.HandTutorialDeactivate();
            uiController.TurretGetHandTutorial();
        });
}

/// <summary>
/// Passes the cinematic mode on to the screen, with the callback of whoever asked for its end.
/// Leaving that mode does not leave this state; OnCutsceneUIDeactivate does.
/// </summary>
public sealed class CutsceneUIState : BaseConcreteUIState<CutsceneUIController>
{
    public CutsceneUIState(UISMController controller, CutsceneUIController uiController) : base(controller, uiController) => Listeners
        .On<UIEvents.OnCinematicModeEnter>(e => uiController.CinematicModeEnter(e.IsImmediate))
        .On<UIEvents.OnCinematicModeExit>(e => uiController.CinematicModeExit(e.OnComplete));
}

/// <summary>Waits until the level goes on, by a revival or by a new attempt.</summary>
public sealed class LoseUIState : BaseConcreteUIState<LoseUIController>
{
    public LoseUIState(UISMController controller, LoseUIController uiController) : base(controller, uiController) => Listeners
        .On<LevelEvents.OnRestart>(_ =>
        {
            // Asks for the close before it reports the restart as complete, so that listeners of
            // that report do not act under a lose screen.
            controller.Close(UIType.Lose);
            EventHolder<LevelEvents.OnRestartComplete>.CallEvent(new());
        });
}
