namespace Game.UI;

/// <summary>A small panel for a lootable that grows back: its icon, the time left, and a bar. Its owner places it and sets all three.</summary>
public sealed class LootablePanelController : BaseController<LootablePanelModel, LootablePanelView>
{
    public void ActivatePanel()
    {
        Activate();
        model.CallFadeInEvent();
        model.CallPBBounceEvent();
    }

    /// <summary>Fades the panel out, and then switches it off.</summary>
    public void DeactivatePanel() => model.CallFadeOutEvent();

    public void Init() => model.CallInitEvent();

    public void SetIcon(Sprite icon) => model.CallIconSetEvent(icon);

    public void UpdateTimer(string time) => model.CallUpdateTimerEvent(time);

    /// <summary>Fills the bar from empty to full in so many seconds.</summary>
    public void SetBarProgressionTimer(float duration) => model.CallBarProgressionTimerEvent(duration);

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnFaded += Deactivate;
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnFaded -= Deactivate;
    }
}

public abstract class LootablePanelView : Initiable<LootablePanelModel>
{
    protected static LootableRecoverBlock Settings => GameConfig.Instance.LootableObject.Recovering;
}

public sealed class LootableProgressBar : BaseProgressBar;
