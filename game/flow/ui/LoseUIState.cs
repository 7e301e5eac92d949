using Game.Events;
using Game.UI;

namespace Game.Core;

/// <summary>Waits until the level goes on, by a revival or by a new attempt.</summary>
public sealed class LoseUIState : BaseConcreteUIState<LoseUIController>
{
    public LoseUIState(UISMController controller, LoseUIController uiController) : base(controller, uiController) => Listeners
        .On<LevelEvents.OnRestart>(_ =>
        {
            controller.Close(UIType.Lose);
            EventHolder<LevelEvents.OnRestartComplete>.CallEvent(new());
        });
}
