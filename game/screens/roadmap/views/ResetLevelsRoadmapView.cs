using Game.Components;
using Game.MVC;

namespace Game.UI;

/// <summary>Shows the button that resets all perks, while there are gems to pay with and at least two choices to take back.</summary>
public sealed class ResetLevelsRoadmapView(LevelsRoadmapModel model, ICharacterLevelSystem characterLevelSystem, GeneralButton resetButton)
    : View<LevelsRoadmapModel>(model)
{
    private const int MinEnableLevel = 3;

    protected override void OnSubscribeEvents()
    {
        Model.OnInitialize += OnInitialize;
        Model.OnReInitialize += OnInitialize;
        resetButton.Subscribe(Model.CallResetPressEvent);
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnInitialize -= OnInitialize;
        Model.OnReInitialize -= OnInitialize;
        resetButton.Unsubscribe(Model.CallResetPressEvent);
    }

    private void OnInitialize() => resetButton.Object.SetActive(
        GeneralSaveHandler.IsGemsAvailable && characterLevelSystem is { CurrentLevel: >= MinEnableLevel, IsAnyPerkReseted: false });
}
