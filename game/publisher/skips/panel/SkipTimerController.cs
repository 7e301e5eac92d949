namespace Game.UI;

/// <summary>A panel that shows one running timer, and offers to cut it short for an advert or for gems.</summary>
public sealed class SkipTimerController : BaseController<SkipTimerModel, SkipTimerView>
{
    public void ActivateAndInitialize(Timer timer, AdvRewType advRew, bool isFreeProhibited)
    {
        model.CallEnterEvent();
        model.Init(timer, advRew, isFreeProhibited);
    }

    protected override void OnControllerDestroy() => model.CleanTimer();
}

public abstract class SkipTimerView : Initiable<SkipTimerModel>;
