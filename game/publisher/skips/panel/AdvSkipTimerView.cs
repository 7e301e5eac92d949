/*
 * Keeps the advert button's face in step with the timer, and on a press takes the remote span off
 * it, at once if the skip is free and otherwise after an earned advert.
 */
namespace Game.UI;

/// <summary>Takes the remote skip span off the timer: for an advert, or for nothing if little is left.</summary>
public sealed class AdvSkipTimerView : SkipTimerView
{
    [Authored, FillsItself] private readonly SkipAdvButton _skipButton = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnInitialize += ShowMode;
        Model.OnSkip += ShowMode;
        Model.OnUpdate += OnUpdate;
        _skipButton.Subscribe(OnPress);
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnInitialize -= ShowMode;
        Model.OnSkip -= ShowMode;
        Model.OnUpdate -= OnUpdate;
        _skipButton.Unsubscribe(OnPress);
    }

    private void OnUpdate(TimeSpan timeLeft) => ShowMode();

    private void ShowMode()
    {
        // With a span of 300 seconds, 301 left gives the limited face, while 300 gives the "now"
        // face, as one advert then covers the rest.
        if (Model.IsFree)
            _skipButton.SkipFreeMode();
        else if (Vantrel.remoteConfig.TimeSkip.TotalSeconds < Model.TimeLeft)
            _skipButton.SkipLimitedMode();
        else
            _skipButton.SkipNowMode();
    }

    private void OnPress()
    {
        if (Model.Timer is null)
            return;

        if (Model.IsFree)
            Skip(isEarned: true);
        else
            HobrineHandler.ShowReward(Model.CurrentAdvRewName, Skip);
    }

    private void Skip(bool isEarned)
    {
        // The timer is read again here: if it completed during the advert, the model has let go of
        // it and nothing is skipped.
        if (isEarned)
            Model.Timer?.SkipTimer((int)Vantrel.remoteConfig.TimeSkip.TotalSeconds);
    }
}
