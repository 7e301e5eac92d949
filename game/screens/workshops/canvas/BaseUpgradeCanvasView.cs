namespace Game.UI;

/// <summary>Switches a workshop's panels, and hands over to its result screen, which closes itself.</summary>
public abstract class BaseUpgradeCanvasView<TKind> : PanelsCanvasView<UpgradeCanvasModel, TKind>
{
    [Authored] private readonly SceneObject _result = null!;

    public override void OnSubscribeEvents()
    {
        base.OnSubscribeEvents();
        Model.OnResultShow += OnResultShow;
    }

    public override void OnUnsubscribeEvents()
    {
        base.OnUnsubscribeEvents();
        Model.OnResultShow -= OnResultShow;
    }

    private void OnResultShow()
    {
        HidePanels();
        _result.SetActive(true);
    }
}

public sealed class ToolUpgradeCanvasView : BaseUpgradeCanvasView<ToolUpgrades>;

public sealed class WeaponUpgradeCanvasView : BaseUpgradeCanvasView<WeaponUpgrades>;
