using Game.Events;

namespace Game;

/// <summary>How the stand-in for the ad network behaves.</summary>
public enum AdvertAnswer
{
    Granted,

    /// <summary>A rewarded advert closes without its reward.</summary>
    Refused,

    /// <summary>No advert is ready, and every load fails.</summary>
    Unavailable,

    /// <summary>Adverts load, but fail to appear.</summary>
    Broken,
}

/// <summary>
/// Stands in for the ad mediation. Its adverts are the game's own hints, shown in turn; like real ones they take time to load,
/// may fail, and report revenue. No interstitial is ready during a wave and the joy after it.
/// </summary>
public sealed class LocalAdNetwork : Component, IAdMediation
{
    private const string NetworkName = "Yard hints";

    private const float JoySeconds = 20;

    [Authored] private readonly AdvertCard _card = null!;
    [Authored, FillsItself] private readonly AdvertBanner _banner = null!;
    [Authored] private readonly List<Advert> _adverts = [];
    [Authored] private readonly float _loadSeconds = 0.2f;
    [Authored] private readonly float _bannerSeconds = 30;

    private readonly Dictionary<AdFormat, IAdListener> _listeners = [];
    private readonly Dictionary<(string AdUnit, string Key), object> _parameters = [];
    private readonly HashSet<AdFormat> _loaded = [];
    private AdvertCard? _shownCard;
    private Routine? _bannerRefresh;
    private Listeners _waves = null!;
    private double _interruptsFrom;
    private int _turn;

    /// <summary>Tests choose it. It holds until the game's statics are reset.</summary>
    public static AdvertAnswer Answer { get; set; }

    public bool IsInitialized { get; private set; }

    /// <summary>Off, no interstitial is ever ready: for tests that must not be interrupted.</summary>
    public bool HasInterstitials { get; set; } = true;

    public bool IsTablet { get; set; }

    public bool HandlesConsent { get; set; }

    public bool HasConsent { get; private set; }

    public IReadOnlyList<MediatedNetwork> Networks { get; } = [new(NetworkName, "1.0", "1.0")];

    public IReadOnlyDictionary<(string AdUnit, string Key), object> Parameters => _parameters;

    public void Initialize(string key, Action onInitialized) => World.MainThread.Post(() =>
    {
        IsInitialized = true;
        onInitialized();
    });

    public void SetListener(AdFormat format, IAdListener listener) => _listeners[format] = listener;

    public void SetExtraParameter(string adUnit, string key, object value) => _parameters[(adUnit, key)] = value;

    public void Load(AdFormat format, string adUnit) => this.Later(_loadSeconds, () =>
    {
        if (!Fills(format))
            return;

        _loaded.Add(format);
        _listeners[format].OnLoaded(Describe(format, adUnit, placement: ""));
    });

    public bool IsReady(AdFormat format, string adUnit) =>
        _loaded.Contains(format) && _shownCard is null && Answer != AdvertAnswer.Unavailable
        && (format != AdFormat.Interstitial || (HasInterstitials && World.Time.Now >= _interruptsFrom));

    public void Show(AdFormat format, string adUnit, string placement)
    {
        var (listener, ad) = (_listeners[format], Describe(format, adUnit, placement));
        var isReady = IsReady(format, adUnit);
        _loaded.Remove(format);

        if (!isReady || Answer == AdvertAnswer.Broken)
        {
            World.MainThread.Post(listener.OnDisplayFailed);
            return;
        }

        _shownCard = World.Services.Copy(_card, Transform);
        _shownCard.Show(NextAdvert(), mustBeWatched: format == AdFormat.Rewarded, onClick: () => listener.OnClicked(ad), onClose: () =>
        {
            _shownCard = null;

            if (format == AdFormat.Rewarded && Answer != AdvertAnswer.Refused)
                listener.OnReceivedReward(ad);

            listener.OnHidden(ad);
        });

        listener.OnDisplayed(ad);
        listener.OnRevenuePaid(ad);
    }

    public void CreateBanner(string adUnit) =>
        _banner.OnClick = () => _listeners[AdFormat.Banner].OnClicked(Describe(AdFormat.Banner, adUnit, placement: ""));

    public void SetBannerShown(string adUnit, bool isShown)
    {
        SetBannerAutoRefresh(adUnit, isShown);

        if (!isShown)
            _banner.Deactivate();
    }

    public void SetBannerAutoRefresh(string adUnit, bool isOn)
    {
        Stop(_bannerRefresh);
        _bannerRefresh = isOn ? Run(RefreshBanner(adUnit)) : null;
    }

    /// <summary>The strip is nothing but background and hint, so without a background it is gone until the next hint.</summary>
    public void SetBannerBackground(string adUnit, Color color)
    {
        if (color == Color.Clear)
            _banner.Deactivate();
    }

    public void ShowConsentForm() => World.Log.Message("A real ad network would show its consent form now.");

    public void SetUserConsent(bool hasConsent) => HasConsent = hasConsent;

    public void ShowDebugger() => World.Log.Message($"Adverts come from \"{NetworkName}\": {_adverts.Count} cards, answer {Answer}.");

    internal static void Reset() => Answer = AdvertAnswer.Granted;

    protected override void OnCreate() => _waves = new Listeners()
        .On<WaveEvents.OnLevelDefenceEnter>(_ => _interruptsFrom = double.PositiveInfinity)
        .On<WaveEvents.OnLevelDefenceExit>(_ => _interruptsFrom = World.Time.Now + JoySeconds);

    protected override void OnEnable()
    {
        _waves.Add();
        World.Scenes.Unloaded += OnSceneUnloaded;
    }

    protected override void OnDisable()
    {
        _waves.Remove();
        World.Scenes.Unloaded -= OnSceneUnloaded;
    }

    /// <summary>A wave that the player has left is never over.</summary>
    private void OnSceneUnloaded(Scene scene) => _interruptsFrom = 0;

    private IEnumerator<Wait> RefreshBanner(string adUnit)
    {
        yield return Wait.RealSeconds(_loadSeconds);

        while (true)
        {
            if (Fills(AdFormat.Banner))
            {
                var ad = Describe(AdFormat.Banner, adUnit, placement: "");
                _banner.Show(NextAdvert());
                _listeners[AdFormat.Banner].OnLoaded(ad);
                _listeners[AdFormat.Banner].OnRevenuePaid(ad);
            }

            yield return Wait.RealSeconds(_bannerSeconds);
        }
    }

    /// <summary>Whether a load finds an advert. If not, the listener hears of the failure.</summary>
    private bool Fills(AdFormat format)
    {
        if (Answer == AdvertAnswer.Unavailable)
            _listeners[format].OnLoadFailed(new AdError("No fill", Asked("FailedToLoad", "NoFill", "There is no advert.")));

        return Answer != AdvertAnswer.Unavailable;
    }

    private Advert NextAdvert() => _adverts[_turn++ % _adverts.Count];

    private AdInfo Describe(AdFormat format, string adUnit, string placement)
    {
        var revenue = format == AdFormat.Banner ? 0.00025 : format == AdFormat.Interstitial ? 0.005 : 0.01;
        return new AdInfo(format, NetworkName, $"hints_{adUnit}", adUnit, $"hint_{_turn % _adverts.Count}", placement, revenue, Asked("AdLoaded"));
    }

    private Waterfall Asked(string loadState, string errorCode = "", string errorMessage = "")
    {
        var latency = (long)MathF.Round(_loadSeconds * 1000);
        return new Waterfall("Default", latency, [new NetworkResponse(NetworkName, loadState, latency, errorCode, errorMessage)]);
    }
}
