using Game.Components;
using Game.Events;
using Game.MVC;

namespace Game.UI;

/// <summary>Leaves the roadmap at a press of its exit button.</summary>
public sealed class BackLevelsRoadmapView(LevelsRoadmapModel model, GeneralButton exitButton) : View<LevelsRoadmapModel>(model)
{
    protected override void OnSubscribeEvents() => exitButton.Subscribe(Exit);

    protected override void OnUnsubscribeEvents() => exitButton.Unsubscribe(Exit);

    private static void Exit() => EventHolder<UIEvents.LevelsRoadmap.OnExitPress>.CallEvent(new());
}
