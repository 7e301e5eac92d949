using Game.Events;
using Game.UI;

namespace Game.Core;

/// <summary>Shows the roadmap. It stops the game like the other windows, but leaves the input on.</summary>
public sealed class LevelsRoadmapUIState : BaseConcreteUIState<LevelsRoadmapController>
{
    public LevelsRoadmapUIState(UISMController controller, LevelsRoadmapController uiController) : base(controller, uiController) =>
        Listeners.On<UIEvents.LevelsRoadmap.OnExitPress>(_ => controller.SetState(UIType.InGame));

    public override void Enter()
    {
        base.Enter();
        controller.World.Time.Hold(controller);
        EventHolder<UIEvents.LevelsRoadmap.OnEnter>.CallEvent(new());
    }

    public override void Exit()
    {
        base.Exit();
        EventHolder<UIEvents.LevelsRoadmap.OnExit>.CallEvent(new());
        controller.World.Time.Release(controller);
    }
}
