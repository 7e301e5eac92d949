/*
 * Starts the intro's fading on every entry, once the base has activated the screen's object.
 */
using Game.UI;

namespace Game.Core;

public sealed class IntroUIState(UISMController controller, IntroUIController uiController)
    : BaseConcreteUIState<IntroUIController>(controller, uiController)
{
    public override void Enter()
    {
        base.Enter();
        uiController.IntroLoadFading();
    }
}
