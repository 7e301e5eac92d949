/*
 * Follows the model's OnActivate and OnDeactivate while subscribed, showing or hiding the tab to
 * match. The tab starts hidden.
 */
namespace Game.UI;

/// <summary>Opens and closes the tab of buttons.</summary>
public sealed class ActivatorCheatCanvasView : CheatCanvasView
{
    [Authored] private readonly SceneObject _cheatTab = null!;

    public override void OnInitializing() => _cheatTab.SetActive(false);

    public override void OnSubscribeEvents()
    {
        Model.OnActivate += Open;
        Model.OnDeactivate += Close;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnActivate -= Open;
        Model.OnDeactivate -= Close;
    }

    private void Open() => Show(true);

    private void Close() => Show(false);

    private void Show(bool isShown)
    {
        // While the menu is not allowed, neither event touches the tab, so it stays hidden if
        // permission never came.
        if (IsMenuAllowed)
            _cheatTab.SetActive(isShown);
    }
}
