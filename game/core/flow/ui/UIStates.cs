/*
 * Ties each UI screen to a state of the UI state machine, so that a screen is active just while
 * its state is current. The machine calls Exit on the old state before Enter on the new one, which
 * hides one screen before the next is shown. Concrete states add to this by calling the base
 * method first and then attaching handlers to global events, which Exit detaches again. Events
 * therefore reach a screen only through its current state, and the handlers pass them on to the
 * screen or switch the controller.
 */
using Game.Events;
using Game.UI;

namespace Game.Core;

/// <summary>
/// SetState takes the first bundle whose Type equals the requested key, so each state needs a key
/// of its own.
/// </summary>
public sealed class UIStateBundles(BaseUIState state, UIType type) : StatesBundle<BaseUIState, UIType>(state, type);

public abstract class BaseUIState(UISMController controller) : BaseState
{
    protected UISMController controller { get; } = controller;
}

/// <summary>Shows a screen as long as it is current.</summary>
public abstract class BaseConcreteUIState<T>(UISMController controller, T uiController) : BaseUIState(controller) where T : Component
{
    protected T uiController { get; } = uiController;

    public override void Enter()
    {
        if (uiController.IsAlive())
            uiController.Object.SetActive(true);
        else
            controller.World.Log.Error($"There is no {typeof(T).Name} to show. Add one to the screens of the scene.");
    }

    public override void Exit()
    {
        // A missing screen is passed over silently here, because Enter has already logged it and
        // because a state machine controller also calls Exit on its destruction, when the screen
        // may be gone.
        if (uiController.IsAlive())
            uiController.Object.SetActive(false);
    }
}

/// <summary>Before the level starts.</summary>
public sealed class NoneUIState(UISMController controller) : BaseUIState(controller);

public sealed class IntroUIState(UISMController controller, IntroUIController uiController)
    : BaseConcreteUIState<IntroUIController>(controller, uiController)
{
    public override void Enter()
    {
        base.Enter();
        uiController.IntroLoadFading();
    }
}

/// <summary>The choice of a turret.</summary>
public sealed class UpgradeUIState(UISMController controller, UpgradeUIConroller uiController)
    : BaseConcreteUIState<UpgradeUIConroller>(controller, uiController)
{
    public override void Enter()
    {
        base.Enter();
        // Every listener added here needs its counterpart in Exit, or this state would go on
        // driving its screen while another one is current.
        EventHolder<UIEvents.OnUpgradesChoiceSet>.AddListener(OnUpgradesChoiceSet);
        EventHolder<TutorialEvents.OnTurretClickHandTutorial>.AddListener(OnTurretClickHandTutorial);
        EventHolder<TutorialEvents.OnTurretGetHandTutorial>.AddListener(OnTurretGetHandTutorial);
    }

    public override void Exit()
    {
        base.Exit();
        EventHolder<UIEvents.OnUpgradesChoiceSet>.RemoveListener(OnUpgradesChoiceSet);
        EventHolder<TutorialEvents.OnTurretClickHandTutorial>.RemoveListener(OnTurretClickHandTutorial);
        EventHolder<TutorialEvents.OnTurretGetHandTutorial>.RemoveListener(OnTurretGetHandTutorial);
    }

    private void OnUpgradesChoiceSet(UIEvents.OnUpgradesChoiceSet e)
    {
        // The id and the turrets are handed over before Appear, so the screen has its content when
        // it is told to show itself.
        uiController.Init(e.ID);
        uiController.SetChoices(e.Turrets);
        uiController.Appear();
    }

    private void OnTurretClickHandTutorial(TutorialEvents.OnTurretClickHandTutorial e) => uiController.TurretSelectHandTutorial();

    private void OnTurretGetHandTutorial(TutorialEvents.OnTurretGetHandTutorial e)
    {
        uiController.HandTutorialDeactivate();
        uiController.TurretGetHandTutorial();
    }
}

public sealed class CutsceneUIState(UISMController controller, CutsceneUIController uiController)
    : BaseConcreteUIState<CutsceneUIController>(controller, uiController)
{
    public override void Enter()
    {
        base.Enter();
        EventHolder<UIEvents.OnCinematicModeEnter>.AddListener(OnCinematicModeEnter);
        EventHolder<UIEvents.OnCinematicModeExit>.AddListener(OnCinematicModeExit);
    }

    public override void Exit()
    {
        base.Exit();
        EventHolder<UIEvents.OnCinematicModeEnter>.RemoveListener(OnCinematicModeEnter);
        EventHolder<UIEvents.OnCinematicModeExit>.RemoveListener(OnCinematicModeExit);
    }

    private void OnCinematicModeEnter(UIEvents.OnCinematicModeEnter e) => uiController.CinematicModeEnter();

    /// <summary>
    /// The completion callback is only handed on; when it runs is up to the screen.
    /// </summary>
    private void OnCinematicModeExit(UIEvents.OnCinematicModeExit e) => uiController.CinematicModeExit(e.OnComplete);
}

/// <summary>Waits until the level goes on, by a revival or by a new attempt.</summary>
public sealed class LoseUIState(UISMController controller, LoseUIController uiController)
    : BaseConcreteUIState<LoseUIController>(controller, uiController)
{
    public override void Enter()
    {
        base.Enter();
        EventHolder<LevelEvents.OnRestart>.AddListener(OnRestart);
    }

    public override void Exit()
    {
        base.Exit();
        EventHolder<LevelEvents.OnRestart>.RemoveListener(OnRestart);
    }

    private void OnRestart(LevelEvents.OnRestart e)
    {
        // The switch comes first: it runs this state's Exit, which hides the screen and removes
        // this listener, and then enters InGame. Listeners of OnRestartComplete are thus called
        // after the lose screen has been left.
        controller.SetState(UIType.InGame);
        EventHolder<LevelEvents.OnRestartComplete>.CallEvent(new());
    }
}
