namespace Game.UI;

/// <summary>Counts down to an interstitial, and shows the gem that it will bring.</summary>
public sealed class AdvertisementNotifier : Switchable
{
    [Authored] private readonly Label _notifyMessage = null!;
    [Authored] private readonly LocalizationTextFormatToLocalizationText _localizationNotifyMessage = null!;
    [Authored, FillsItself] private readonly ProgressBar _notifyProgress = null!;
    [Authored] private readonly SceneObject _gemPerAds = null!;
    [Authored] private readonly UiRect _notifyArrows = null!;

    /// <summary>The local X at which the arrows arrive when the time is up.</summary>
    [Authored] private readonly float _arrowsMotionOffset;

    private Tween _arrows;

    public void InitializeTimer(int seconds)
    {
        Activate();
        _notifyProgress.Init();
        _notifyProgress.SetReversedProgressionTimer(seconds);
        SetNotifyMessage(seconds);
        ArrowsIdle(seconds);
        _gemPerAds.SetActive(GeneralSaveHandler.IsGemPerInterstitial);
    }

    public void SetNotifyMessage(int seconds) => _localizationNotifyMessage.Show(_notifyMessage, seconds);

    public void ArrowsIdle(float duration)
    {
        _arrows.Kill();
        _notifyArrows.AnchoredPosition = Vector2.Zero;
        _arrows = _notifyArrows.TweenLocalX(_arrowsMotionOffset, duration).Ease(Ease.Linear);
    }
}
