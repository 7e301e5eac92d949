namespace Game;

public enum AdvertAnswer
{
    Granted,

    /// <summary>The player closes the advert too early.</summary>
    Refused,

    /// <summary>There is none to show.</summary>
    Unavailable,
}

/// <summary>
/// Stands in for the advertisers: whoever asks for a reward sees a card for a moment and then gets it. Testers choose
/// another <see cref="Answer"/>.
/// </summary>
public sealed class VantrelAds : Component
{
    private static VantrelAds? _instance;

    [Authored] private readonly AdvertCard _card = null!;

    public static AdvertAnswer Answer { get; set; }

    public static bool IsBannerShown { get; private set; }

    /// <summary>From time to time, another advert takes the banner's place.</summary>
    public static bool IsBannerRefreshing { get; private set; }

    public static bool RewardedAvailable(string placement) => _instance.IsAlive() && Answer != AdvertAnswer.Unavailable;

    /// <summary>Answers with whether the reward was earned: once the advert is over, or at once if there is none.</summary>
    public static void ShowRewarded(string placement, Action<bool> callback)
    {
        if (RewardedAvailable(placement))
            _instance!.Show(() => callback(Answer == AdvertAnswer.Granted));
        else
            callback(false);
    }

    public static bool InterstitialAvailable(string placement) => !VantrelManager.noAds && RewardedAvailable(placement);

    /// <summary>Says whether an advert is shown. If not, the action runs at once.</summary>
    public static bool ShowInterstitial(string placement, Action? onClose = null)
    {
        var isAvailable = InterstitialAvailable(placement);

        if (isAvailable)
            _instance!.Show(onClose);
        else
            onClose?.Invoke();

        return isAvailable;
    }

    public static void ShowBanner() => IsBannerShown = IsBannerRefreshing = !VantrelManager.noAds;

    public static void HideBanner() => IsBannerShown = IsBannerRefreshing = false;

    public static void StopBannerAutoRefresh() => IsBannerRefreshing = false;

    public static void StartBannerAutoRefresh() => IsBannerRefreshing = IsBannerShown;

    internal static void Reset()
    {
        (_instance, Answer) = (null, AdvertAnswer.Granted);
        HideBanner();
    }

    protected override void OnCreate() => _instance = this;

    private void Show(Action? onClose) => World.Objects.Copy(_card, Transform).Show(onClose);
}
