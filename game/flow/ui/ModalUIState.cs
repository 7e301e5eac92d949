using Game.Events;
using Game.UI;

namespace Game.Core;

/// <summary>
/// A screen that takes the player's input and the game's time, and gives both back whichever way it is left.
/// Its exit button raises <typeparamref name="TExit"/>.
/// </summary>
public abstract class ModalUIState<T, TExit> : BaseConcreteUIState<T>
    where T : Component
    where TExit : class
{
    private bool _wasInputOn;

    protected ModalUIState(UISMController controller, T uiController) : base(controller, uiController) =>
        Listeners.On<TExit>(_ => controller.SetState(UIType.InGame));

    public override void Enter()
    {
        base.Enter();
        _wasInputOn = InputEvents.IsInputOn();
        EventHolder<InputEvents.OnDeactivateInput>.CallEvent(new());
        EventHolder<UIEvents.OnJoysticHide>.CallEvent(new());
        controller.World.Time.Hold(controller);
    }

    public override void Exit()
    {
        base.Exit();
        controller.World.Time.Release(controller);

        if (_wasInputOn)
            EventHolder<InputEvents.OnActivateInput>.CallEvent(new());
    }
}

public sealed class ShopUIState(UISMController controller, ShopUIController uiController)
    : ModalUIState<ShopUIController, UIEvents.Shop.OnExitPress>(controller, uiController);

public sealed class NoAdsProposeUIState(UISMController controller, NoAdsProposeController uiController)
    : ModalUIState<NoAdsProposeController, UIEvents.NoAds.OnExitPress>(controller, uiController);
