/*
 * Passes the cinematic mode events on to the cutscene screen while this state is current, since
 * the base adds the listeners on Enter and removes them on Exit.
 */
using Game.Events;
using Game.UI;

namespace Game.Core;

public sealed class CutsceneUIState : BaseConcreteUIState<CutsceneUIController>
{
    public CutsceneUIState(UISMController controller, CutsceneUIController uiController) : base(controller, uiController) => Listeners
        .On<UIEvents.OnCinematicModeEnter>(e => uiController.CinematicModeEnter(e.IsImmediate))
        .On<UIEvents.OnCinematicModeExit>(e => uiController.CinematicModeExit(e.OnComplete));
}
