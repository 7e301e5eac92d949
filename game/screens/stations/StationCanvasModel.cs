/*
 * Relays a station's changes from its canvas controller to the views that subscribe. The
 * controller turns bus events into the Call methods, and each of these raises the event of the
 * same name. Nothing is stored, so a view that subscribes after a call learns nothing of it.
 */
namespace Game.UI;

/// <summary>Which of a station's two panels is shown, the offer or the progress, and in which look.</summary>
public abstract class StationCanvasModel : BaseModel
{
    public event Action? OnActivateUpgrade;
    public event Action? OnActivateProgress;
    public event Action? OnBlendProgress;
    public event Action? OnBlendComplete;
    public event Action? OnActivateClaim;
    public event Action? OnProgressRestore;
    public event Action? OnClaimRestore;

    public void CallActivateUpgradeEvent() => OnActivateUpgrade?.Invoke();

    public void CallActivateProgressEvent() => OnActivateProgress?.Invoke();

    public void CallBlendProgressEvent() => OnBlendProgress?.Invoke();

    public void CallBlendCompleteEvent() => OnBlendComplete?.Invoke();

    public void CallActivateClaimEvent() => OnActivateClaim?.Invoke();

    public void CallProgressRestoreEvent() => OnProgressRestore?.Invoke();

    public void CallClaimRestoreEvent() => OnClaimRestore?.Invoke();
}
