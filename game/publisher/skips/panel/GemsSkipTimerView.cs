using Game.Events;

namespace Game.UI;

/// <summary>Completes the timer for gems, or leads to the shop if the player has too few. Hidden while the skip is free.</summary>
public sealed class GemsSkipTimerView : SkipTimerView
{
    [Authored, FillsItself] private readonly SkipGemButton _skipGemButton = null!;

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

    /// <summary>The remote price for each whole minute, and one gem for a part of one.</summary>
    private static int Price(int seconds) =>
        (int)Math.Min(((long)Vantrel.remoteConfig.GemsPerMinute * (seconds / 60)) + Math.Sign(seconds % 60), int.MaxValue);

    private void Refresh()
    {
        _skipGemButton.Object.SetActive(!Model.IsFree);
        ShowPrice(Model.TimeLeft);
    }

    private void OnUpdate(TimeSpan timeLeft)
    {
        if (Model.IsFree)
            _skipGemButton.Deactivate();
        else if (Model.TimeLeft != _shownSeconds)
            ShowPrice(Model.TimeLeft);
    }

    private void OnComplete() => ShowPrice(seconds: 1);

    private void ShowPrice(int seconds)
    {
        _shownSeconds = seconds;
        _skipGemButton.SetSkipTime(TimeSpan.FromSeconds(seconds));
        _skipGemButton.SetGems(Price(seconds));
    }

    private void OnPress()
    {
        if (Model.Timer is not { } timer)
            return;

        var price = Price(timer.TimeLeft);

        if (CharacterSaveHandler.GemsCount < price)
        {
            EventHolder<UIEvents.Shop.OnEnterPress>.CallEvent(new());
            EventHolder<UIEvents.Shop.OnGemsFocus>.CallEvent(new());
            return;
        }

        CharacterSaveHandler.SubstructGems(price);
        timer.ImmediatelyComplete();
    }
}
