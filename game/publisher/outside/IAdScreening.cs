namespace Game;

/// <summary>The service that looks at loaded adverts, and blocks bad ones.</summary>
public interface IAdScreening
{
    event Action<AdFormat>? Blocked;

    event Action<AdFormat>? Analyzed;

    /// <param name="interstitialTimeLimit">Seconds that an interstitial may last.</param>
    /// <param name="onStarted">Gets an error's text, or nothing.</param>
    void Start(string key, int interstitialTimeLimit, Action<string?> onStarted);

    /// <summary>A banner is watched at the bottom centre of the screen.</summary>
    void Watch(AdFormat format, string adUnit);

    bool IsBlocked(string adUnit);
}
