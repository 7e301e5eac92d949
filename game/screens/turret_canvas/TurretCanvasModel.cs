/*
 * Links the canvas controller to its views: the controller calls the methods, and the views act on
 * the events. Progresses is shared between views: one adds and removes the lent panels, and the
 * tutorial reads the first.
 */
namespace Game.UI;

/// <summary>The events of the canvas that carries the panels of all build sites.</summary>
public sealed class TurretCanvasModel : BaseModel
{
    public event Action? OnActivate;
    public event Action? OnDeactivate;
    public event Action<TurretBuildData, Timer?, Sprite>? OnProgressionInit;
    public event Action? OnTurretClaimHandTutorial;
    public event Action? OnHandTutorialDeactivate;
    public event Action? OnUpgradeActivate;
    public event Action? OnUpgradeDeactivate;

    public bool IsActivated { get; private set; }

    /// <summary>The progress panels that are shown, the oldest first.</summary>
    public List<BuildingProgressController> Progresses { get; } = [];

    public void CallActivateEvent()
    {
        // Set before the event, because the activator view reads the flag in its handler. Each new
        // timer or upgrade offer comes through here, so the event also repeats while the canvas is
        // on.
        IsActivated = true;
        OnActivate?.Invoke();
    }

    public void CallDeactivateEvent()
    {
        IsActivated = false;
        OnDeactivate?.Invoke();
    }

    public void CallProgressionInitEvent(TurretBuildData site, Timer? timer, Sprite icon) => OnProgressionInit?.Invoke(site, timer, icon);

    public void CallTurretClaimHandTutorialEvent() => OnTurretClaimHandTutorial?.Invoke();

    public void CallHandTutorialDeactivateEvent() => OnHandTutorialDeactivate?.Invoke();

    public void CallUpgradeActivateEvent() => OnUpgradeActivate?.Invoke();

    public void CallUpgradeDeactivateEvent() => OnUpgradeDeactivate?.Invoke();
}
