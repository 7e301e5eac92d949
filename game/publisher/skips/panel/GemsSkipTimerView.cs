/*
 * Keeps the gem button's time and price in step with the timer, and hands a press to GemButton
 * together with the model's timer. A new timer or a skip refreshes everything, while ordinary
 * updates redraw only when the whole second has changed.
 */
namespace Game.UI;

/// <summary>Completes the timer for gems, or leads to the shop if the player has too few. Hidden while the skip is free.</summary>
public sealed class GemsSkipTimerView : SkipTimerView
{
    [Authored, FillsItself] private readonly SkipGemButton _skipGemButton = null!;

    /// <summary>
    /// The seconds that the labels were last drawn for.
    /// </summary>
    private int _shownSeconds;

    public override void OnSubscribeEvents()
    {
        Model.OnInitialize += Refresh;
        Model.OnSkip += Refresh;
        Model.OnUpdate += OnUpdate;
        Model.OnComplete += OnComplete;
        _skipGemButton.Subscribe(OnPress);
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnInitialize -= Refresh;
        Model.OnSkip -= Refresh;
        Model.OnUpdate -= OnUpdate;
        Model.OnComplete -= OnComplete;
        _skipGemButton.Unsubscribe(OnPress);
    }

    private void Refresh()
    {
        _skipGemButton.Object.SetActive(!Model.IsFree);
        ShowPrice(Model.TimeLeft);
    }

    private void OnUpdate(TimeSpan timeLeft)
    {
        // An update can hide the button but not bring it back; that takes Refresh, as when a
        // longer timer follows.
        if (Model.IsFree)
            _skipGemButton.Deactivate();
        else if (Model.TimeLeft != _shownSeconds)
            ShowPrice(Model.TimeLeft);
    }

    /// <summary>
    /// The model has already dropped the timer, so its time left reads 0; the labels are drawn for
    /// one second instead and show "1S".
    /// </summary>
    private void OnComplete() => ShowPrice(seconds: 1);

    private void ShowPrice(int seconds)
    {
        _shownSeconds = seconds;
        _skipGemButton.SetSkipTime(TimeSpan.FromSeconds(seconds));
        _skipGemButton.SetGems(GemButton.PriceOf(seconds));
    }

    private void OnPress() => GemButton.FinishForGems(Model.Timer);
}
