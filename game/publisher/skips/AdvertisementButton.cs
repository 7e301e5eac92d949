namespace Game.UI;

/// <summary>
/// Tells what skipping a timer takes: nothing, an advert that finishes it, or an advert that only shortens it. The timer's owner
/// subscribes to the press and does the skipping.
/// </summary>
public sealed class AdvertisementButton : BaseButton
{
    [Authored] private readonly UiRect _adLimitedSkip = null!;
    [Authored] private readonly UiRect _freeSkip = null!;
    [Authored] private readonly UiRect _adSkip = null!;

    /// <summary>Says how many minutes an advert takes off.</summary>
    [Authored] private readonly Label _limit = null!;
    [Authored] private readonly LocalizationTextFormatToLocalizationText _limitText = null!;

    /// <summary>Chooses the look for so many seconds left. Call it at every update of the timer; a hidden button keeps its look.</summary>
    public void Initialize(int timeLeft, bool isFreeProhibited)
    {
        if (!Object.IsSwitchedOn)
            return;

        if (PurchasesSaveHandler.IsNoRewardAds() || (!isFreeProhibited && SkipRule.IsFree(timeLeft)))
            ActivateMode(_freeSkip);
        else
            ActivateMode(Vantrel.remoteConfig.TimeSkip.TotalSeconds < timeLeft ? _adLimitedSkip : _adSkip);
    }

    protected override void OnEnable() => _limitText.Show(_limit, (int)Vantrel.remoteConfig.TimeSkip.TotalMinutes);

    private void ActivateMode(UiRect look)
    {
        _adLimitedSkip.Object.SetActive(look == _adLimitedSkip);
        _freeSkip.Object.SetActive(look == _freeSkip);
        _adSkip.Object.SetActive(look == _adSkip);
    }
}
