/*
 * Screens that halt the world while they are shown, by a time scale of 0 on Enter and 1 on Exit.
 * Shop and offer share ModalUIState and differ in the screen and in the event of the exit button;
 * the roadmap halts time by itself and announces its opening and closing. Exit buttons lead to the
 * HUD, but the pause is undone in Exit, so it also ends when another event changes the screen.
 */
using Game.Events;
using Game.UI;

namespace Game.Core;

/// <summary>
/// A screen that takes the player's input and the game's time, and gives both back whichever way it is left.
/// Its exit button raises <typeparamref name="TExit"/>.
/// </summary>
public abstract class ModalUIState<T, TExit>(UISMController controller, T uiController)
    : BaseConcreteUIState<T>(controller, uiController)
    where T : Component
    where TExit : class
{
    public override void Enter()
    {
        base.Enter();
        // PlayerSMController answers with None, which stops the character; the OnActivateInput in
        // Exit brings back Await.
        EventHolder<InputEvents.OnDeactivateInput>.CallEvent(new());
        EventHolder<UIEvents.OnJoysticHide>.CallEvent(new());
        controller.World.Time.Scale = 0;
        EventHolder<TExit>.AddListener(OnExitPress);
    }

    public override void Exit()
    {
        base.Exit();
        // Sets 1 outright, not the scale found on entering, so the world runs after the screen
        // whatever it did before.
        controller.World.Time.Scale = 1;
        EventHolder<InputEvents.OnActivateInput>.CallEvent(new());
        EventHolder<TExit>.RemoveListener(OnExitPress);
    }

    /// <summary>
    /// EventHolder is separate for each event type, so TExit decides which button closes the
    /// screen: the shop's exit cannot close the offer.
    /// </summary>
    private void OnExitPress(TExit e) => controller.SetState(UIType.InGame);
}

public sealed class ShopUIState(UISMController controller, ShopUIController uiController)
    : ModalUIState<ShopUIController, UIEvents.Shop.OnExitPress>(controller, uiController);

public sealed class NoAdsProposeUIState(UISMController controller, NoAdsProposeController uiController)
    : ModalUIState<NoAdsProposeController, UIEvents.NoAds.OnExitPress>(controller, uiController);

/// <summary>Stops the game, too, but leaves the input on.</summary>
public sealed class LevelsRoadmapUIState(UISMController controller, LevelsRoadmapController uiController)
    : BaseConcreteUIState<LevelsRoadmapController>(controller, uiController)
{
    public override void Enter()
    {
        base.Enter();
        controller.World.Time.Scale = 0;
        EventHolder<UIEvents.LevelsRoadmap.OnExitPress>.AddListener(OnExitPress);
        // Raised last, when the screen is active, time stands still and the exit button is heard,
        // so listeners find the roadmap fully open.
        EventHolder<UIEvents.LevelsRoadmap.OnEnter>.CallEvent(new());
    }

    public override void Exit()
    {
        base.Exit();
        EventHolder<UIEvents.LevelsRoadmap.OnExitPress>.RemoveListener(OnExitPress);
        EventHolder<UIEvents.LevelsRoadmap.OnExit>.CallEvent(new());
        controller.World.Time.Scale = 1;
    }

    private void OnExitPress(UIEvents.LevelsRoadmap.OnExitPress e) => controller.SetState(UIType.InGame);
}
