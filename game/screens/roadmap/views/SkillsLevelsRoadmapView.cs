using Game.Events;
using Game.MVC;

namespace Game.UI;

/// <summary>Runs a window over the roadmap in which a change of perks is paid with gems.</summary>
public abstract class SkillsLevelsRoadmapView(LevelsRoadmapModel model, BaseSkillsWindow window, Image windowFade) : View<LevelsRoadmapModel>(model)
{
    protected abstract int GemsCost { get; }

    public static void ReDirectToGemsShop()
    {
        EventHolder<UIEvents.LevelsRoadmap.OnExitPress>.CallEvent(new());
        EventHolder<UIEvents.Shop.OnEnterPress>.CallEvent(new());
        EventHolder<UIEvents.Shop.OnGemsFocus>.CallEvent(new());
    }

    protected override void OnSubscribeEvents()
    {
        window.OnGemsPressed += OnGemsPressed;
        window.OnExitPress += Close;

        // Another screen may have taken the roadmap's place while the window was open.
        Model.OnInitialize += Close;
    }

    protected override void OnUnsubscribeEvents()
    {
        window.OnGemsPressed -= OnGemsPressed;
        window.OnExitPress -= Close;
        Model.OnInitialize -= Close;
    }

    /// <summary>Makes the change, which has been paid.</summary>
    protected abstract void Apply();

    protected void Open()
    {
        windowFade.Object.SetActive(true);
        window.Activate();
    }

    protected void Close()
    {
        windowFade.Object.SetActive(false);
        window.Deactivate();
    }

    private void OnGemsPressed()
    {
        if (CharacterSaveHandler.GemsCount < GemsCost)
        {
            Close();
            ReDirectToGemsShop();
            return;
        }

        CharacterSaveHandler.SubstructGems(GemsCost);
        Apply();
    }
}
