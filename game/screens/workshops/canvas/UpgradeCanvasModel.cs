namespace Game.UI;

/// <summary>A workshop's canvas, which also has a result screen and the hints of the tutorial.</summary>
public sealed class UpgradeCanvasModel : StationCanvasModel
{
    public event Action? OnResultShow;
    public event Action? OnFadeScreenIn;
    public event Action? OnFadeScreenOut;
    public event Action? OnUpgradeHandTutorial;
    public event Action? OnClaimHandTutorial;
    public event Action? OnHandTutorialDeactivate;

    public void CallResultShowEvent() => OnResultShow?.Invoke();

    public void CallFadeScreenInEvent() => OnFadeScreenIn?.Invoke();

    public void CallFadeScreenOutEvent() => OnFadeScreenOut?.Invoke();

    public void CallUpgradeHandTutorialEvent() => OnUpgradeHandTutorial?.Invoke();

    public void CallClaimHandTutorialEvent() => OnClaimHandTutorial?.Invoke();

    public void CallHandTutorialDeactivateEvent() => OnHandTutorialDeactivate?.Invoke();
}

public abstract class UpgradeCanvasView : Initiable<UpgradeCanvasModel>;
