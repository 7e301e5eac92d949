namespace Game;

public enum AdFormat
{
    Banner,
    Interstitial,
    Rewarded,
}

/// <summary>The service that finds, loads and shows adverts. It reports on the main thread.</summary>
public interface IAdMediation
{
    bool IsInitialized { get; }

    bool IsTablet { get; }

    /// <summary>The player lives where the service asks for consent with a form of its own.</summary>
    bool HandlesConsent { get; }

    IReadOnlyList<MediatedNetwork> Networks { get; }

    void Initialize(string key, Action onInitialized);

    /// <summary>Names the one receiver of all that happens to the adverts of a format.</summary>
    void SetListener(AdFormat format, IAdListener listener);

    void SetExtraParameter(string adUnit, string key, object value);

    void Load(AdFormat format, string adUnit);

    bool IsReady(AdFormat format, string adUnit);

    /// <summary>Ends with either <see cref="IAdListener.OnHidden"/> or <see cref="IAdListener.OnDisplayFailed"/>.</summary>
    void Show(AdFormat format, string adUnit, string placement);

    /// <summary>At the bottom centre of the screen, and hidden.</summary>
    void CreateBanner(string adUnit);

    void SetBannerShown(string adUnit, bool isShown);

    void SetBannerAutoRefresh(string adUnit, bool isOn);

    void SetBannerBackground(string adUnit, Color color);

    void ShowConsentForm();

    void SetUserConsent(bool hasConsent);

    void ShowDebugger();
}

/// <summary>Hears what happens to the adverts of one format. Not every format meets every step.</summary>
public interface IAdListener
{
    void OnLoaded(AdInfo ad) { }

    void OnLoadFailed(AdError error) { }

    void OnDisplayed(AdInfo ad) { }

    void OnDisplayFailed() { }

    void OnReceivedReward(AdInfo ad) { }

    void OnHidden(AdInfo ad) { }

    void OnRevenuePaid(AdInfo ad) { }

    void OnClicked(AdInfo ad) { }
}

/// <param name="Revenue">In US dollars.</param>
public sealed record AdInfo(
    AdFormat Format, string Network, string NetworkPlacement, string AdUnit, string Creative, string Placement, double Revenue, Waterfall Waterfall);

public sealed record AdError(string Text, Waterfall Waterfall);

/// <summary>The networks that were asked for an advert, in turn.</summary>
/// <param name="Latency">In milliseconds.</param>
public sealed record Waterfall(string Name, long Latency, IReadOnlyList<NetworkResponse> Responses);

/// <param name="Latency">In milliseconds.</param>
public sealed record NetworkResponse(string Network, string LoadState, long Latency, string ErrorCode = "", string ErrorMessage = "");

public sealed record MediatedNetwork(string Name, string AdapterVersion, string SdkVersion);
