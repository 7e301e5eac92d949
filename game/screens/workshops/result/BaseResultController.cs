using Game.Events;

namespace Game.UI;

/// <summary>Celebrates the claimed level for some seconds, then hides itself and lets the workshop go on.</summary>
public abstract class BaseResultController<TKind> : BaseController<UpgradeResultModel, ToolResultView>
{
    [Inject] private readonly SoundHandler _soundHandler = null!;

    /// <summary>Gives the model the saved level and the one below it; false if either has no data.</summary>
    protected abstract bool TryInit();

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();

        if (TryInit())
        {
            _soundHandler.PlayWorkshopUpgrade();
            Run(DelayedComplete());
        }
        else
        {
            Complete();
        }
    }

    private IEnumerator<Wait> DelayedComplete()
    {
        yield return Wait.Seconds(GameConfig.Instance.UITweens.ToolUpgrade.CompleteDelay);
        model.CallDisappearEvent();
        yield return Wait.Seconds(GameConfig.Instance.UITweens.ToolUpgrade.FadeDuration);
        Complete();
    }

    private void Complete()
    {
        EventHolder<WorkshopEvents<TKind>.OnResultComplete>.CallEvent(new());
        Deactivate();
    }
}
