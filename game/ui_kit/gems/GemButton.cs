using Game.Events;

namespace Game.UI;

/// <summary>Finishes a timer at once for gems, at a price that falls with the time left. With too few gems it opens the shop.</summary>
public sealed class GemButton : BaseButton
{
    [Authored, FillsItself] private readonly Label _skipText = null!;
    [Authored] private readonly LocalizationTextFormatObjects _localizaztionSkipText = null!;

    private Timer? _timer;
    private int _shownPrice = -1;

    public bool IsActive => Object.IsSwitchedOn;

    /// <summary>A minute that has only begun costs one gem, whatever a whole one costs.</summary>
    public static int PriceOf(int secondsLeft) =>
        (int)Math.Min(((long)Vantrel.remoteConfig.GemsPerMinute * (secondsLeft / 60)) + Math.Sign(secondsLeft % 60), int.MaxValue);

    /// <summary>Takes the price and completes a running timer, or opens the shop at its gems if the player has too few.</summary>
    public static void FinishForGems(Timer? timer)
    {
        if (timer is not { TimeLeft: > 0 })
            return;

        var price = PriceOf(timer.TimeLeft);

        if (CharacterSaveHandler.GemsCount < price)
        {
            EventHolder<UIEvents.Shop.OnEnterPress>.CallEvent(new());
            EventHolder<UIEvents.Shop.OnGemsFocus>.CallEvent(new());
            return;
        }

        CharacterSaveHandler.SubstructGems(price);
        timer.ImmediatelyComplete();
    }

    /// <summary>Shows the button, unless gems are not in the game yet or the timer can be skipped for free. Hiding it is up to the caller.</summary>
    public void ActivateAndInitialize(Timer? timer)
    {
        if (!GeneralSaveHandler.IsGemsAvailable || timer is null || PurchasesSaveHandler.IsNoRewardAds() || SkipRule.IsFree(timer.TimeLeft))
            return;

        Forget();
        _timer = timer;
        _timer.OnUpdate += OnTimerUpdate;
        Activate();
        ShowPrice(timer.TimeLeft);
    }

    protected override void OnEnable() => OnPress += Buy;

    protected override void OnDisable()
    {
        base.OnDisable();
        OnPress -= Buy;
        Forget();
    }

    private void OnTimerUpdate(TimeSpan left)
    {
        if (_timer is not null && !SkipRule.IsFree(_timer.TimeLeft))
            ShowPrice((int)left.TotalSeconds);
        else
            Deactivate();
    }

    private void ShowPrice(int secondsLeft)
    {
        var price = PriceOf(secondsLeft);

        if (price == _shownPrice)
            return;

        _shownPrice = price;
        _localizaztionSkipText.SetupText(_skipText, price);
    }

    private void Buy() => FinishForGems(_timer);

    private void Forget()
    {
        _timer?.OnUpdate -= OnTimerUpdate;
        _timer = null;
    }
}
