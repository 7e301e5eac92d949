namespace Game;

/// <summary>The program that the game runs in. It owns the consent step, the delivery of events, and crash reports.</summary>
public interface IHostApplication
{
    /// <summary>The advertising identifier is still being determined.</summary>
    bool CheckIdfa { get; }

    /// <summary>The advertising identifier.</summary>
    string IDFA { get; }

    /// <summary>Opens a new session.</summary>
    void Init(string appToken, string gameId);

    string GetSessionId();

    string GetInstallStore();

    /// <summary>In Unix seconds.</summary>
    int GetApplicationStartTimestamp();

    /// <summary>Answers by the message <see cref="VantrelManager.GooleCMPCallback"/>. The game starts only after "Done".</summary>
    void ShowConsentPopup();

    void DetermineAdvertisingInfo();

    void InitializeSocialNetwork();

    void StartNotifications();

    string GetPushToken();

    /// <param name="record">A <see cref="VantrelSendEventJson"/> as JSON.</param>
    /// <param name="fps">A JSON list of frame rates, or empty.</param>
    void SendEvent(string eventName, string record, string fps);

    void LogLevelEnd(long level);

    /// <param name="revenue">In US dollars.</param>
    void LogAdRevenue(string format, double revenue, string network, string adUnit);

    void SetCrashKey(string key, string value);

    /// <summary>Opens the store's rating dialog.</summary>
    void ShowRatePopup();
}
