/*
 * Shows at most one of two scroll buttons, as the model's scroll events ask, and hides both on
 * initialization or when scrolling is deactivated. The three event handlers all end in ShowOnly,
 * which sets both buttons in one go. A press on either button hides both and raises the same model
 * event, so the direction isn't passed on.
 */
using Game.Components;
using Game.MVC;

namespace Game.UI;

/// <summary>Shows the button that points back to the level in focus, once the list has been scrolled far from it.</summary>
public sealed class ScrollDownButtonLevelsRoadmapView(LevelsRoadmapModel model, GeneralButton scrollUpButton, GeneralButton scrollDownButton)
    : View<LevelsRoadmapModel>(model)
{
    protected override void OnSubscribeEvents()
    {
        Model.OnInitialize += HideBoth;
        Model.OnAllScrollDeactivate += HideBoth;
        Model.OnScrollUpActivate += ShowUp;
        Model.OnScrollDownActivate += ShowDown;
        scrollUpButton.Subscribe(OnPress);
        scrollDownButton.Subscribe(OnPress);
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnInitialize -= HideBoth;
        Model.OnAllScrollDeactivate -= HideBoth;
        Model.OnScrollUpActivate -= ShowUp;
        Model.OnScrollDownActivate -= ShowDown;
        scrollUpButton.Unsubscribe(OnPress);
        scrollDownButton.Unsubscribe(OnPress);
    }

    private void HideBoth() => ShowOnly(null);

    private void ShowUp() => ShowOnly(scrollUpButton);

    private void ShowDown() => ShowOnly(scrollDownButton);

    /// <summary>
    /// With null neither comparison holds, so both buttons go off; with scrollUpButton the first
    /// goes on and the second off.
    /// </summary>
    private void ShowOnly(GeneralButton? button)
    {
        scrollUpButton.Object.SetActive(button == scrollUpButton);
        scrollDownButton.Object.SetActive(button == scrollDownButton);
    }

    private void OnPress()
    {
        HideBoth();
        Model.CallScollDownPressEvent();
    }
}
