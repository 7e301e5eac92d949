using System.Text.Json;
using VantrelSpace;

namespace Game;

/// <summary>
/// The publisher's configuration that is in force: first the built-in copy, then the last good one from the cache, then a
/// fresh one, which is fetched in two steps, once in a run. Whatever fails leaves the one before in force. What comes late
/// counts from the next start on.
/// </summary>
public static partial class VantrelRemoteConfig
{
    /// <summary>How long the player waits for each of the two answers.</summary>
    private const float PatienceSeconds = 1.5f;

    private const float TimeOutSeconds = 60;

    private static VantrelRemoteJSONConfig _builtIn = new();

    /// <summary>What is in force now stays so until the game ends.</summary>
    public static bool initialized { get; private set; }

    public static VantrelRemoteJSONConfig remoteJsonConfig { get; private set; } = new();

    public static VantrelGameSettings gameSettings { get; private set; } = new();

    public static VantrelGameInternals gameInternalSettings { get; internal set; } = new();

    /// <summary>Narrowed to the player's country and campaign, as far as those are known.</summary>
    public static VantrelAdsConfig adsConfig { get; private set; } = new();

    public static VantrelAdsInternals adsInternalSettings { get; private set; } = new();

    public static IReadOnlyList<VantrelAdsPlacments?>? adsPlacmentSettings { get; private set; }

    /// <summary>The publisher's texts. They also replace the game's own of the same key.</summary>
    public static IReadOnlyList<LocalizationData?>? localization { get; internal set; }

    public static IReadOnlyList<LevelEndToken> parsedEndTokens { get; private set; } = [];

    /// <summary>Of the fresh configuration; empty without one, like the country.</summary>
    public static string version { get; private set; } = "";

    public static string country { get; private set; } = "";

    public static string countryCode { get; private set; } = "";

    /// <summary>Allows the debug menu, and logs every analytics event.</summary>
    public static bool debug { get; private set; }

    public static bool mediation_debugger { get; private set; }

    /// <summary>The player lives where consent has to be asked for.</summary>
    public static bool gdpr { get; private set; }

    /// <summary>The name of the cache file, and of the built-in copy in the content's texts.</summary>
    public static string LocalName => $"GameConfig_{VantrelConfig.gameId}_{World.Device.GameVersion}";

    private static World World => GameStatics.World;

    public static bool IsGdprEnabled() => gameInternalSettings.gdpr_enabled;

    public static bool IsGdprForEurope() => gdpr;

    public static bool IsNotUserConsentSet() => IsGdprEnabled() && IsGdprForEurope();

    public static string BuildRemoteConfigUrl()
    {
        var identity = VantrelManager.Identity;

        return Web.Address(
            $"{VantrelConfig.Service}/configs/version/{VantrelConfig.gameId}/{World.Device.GameVersion}",
            ("request_id", $"{World.Random.Whole(100_000_000, 899_999_999)}"),
            ("device_idfa", identity.deviceIDFA),
            ("device_id", identity.deviceId),
            ("bundle_id", VantrelConfig.Instance.BundleId),
            ("init_app_ver", identity.firstGameInstallAppVersion),
            ("init_ts", $"{identity.firstGameInstallTime}"),
            ("install_store", identity.installStore));
    }

    internal static IEnumerator<Wait> RemoteConfigRoutine()
    {
        LoadBuiltInConfig();

        if (VantrelConfig.Service != "")
        {
            LoadCachedConfig();

            var first = Ask(BuildRemoteConfigUrl(), VantrelConfig.Authorization);
            yield return Wait.For(first);

            if (Read(first, "1st", Json.AnyCase.Read<RemoteConfigResponse>) is { } response)
            {
                // The second address is not ours to trust with the token.
                var second = Ask(response.url ?? "");
                yield return Wait.For(second);
                TakeFresh(response, second);
            }
            else
            {
                World.Log.Error("Problem with getting 1st remote config.");
            }
        }

        initialized = true;
    }

    internal static void Reset()
    {
        (_builtIn, remoteJsonConfig, gameSettings, gameInternalSettings, adsConfig, adsInternalSettings) = (new(), new(), new(), new(), new(), new());
        (adsPlacmentSettings, localization, parsedEndTokens) = (null, null, []);
        (version, country, countryCode, statusOfAdsTimeConfig) = ("", "", "", DefaultTiming);
        (initialized, debug, mediation_debugger, gdpr) = (false, false, false, false);
    }

    private static Download Ask(string address, IReadOnlyDictionary<string, string>? headers = null)
    {
        var patience = World.Tweens.Call(PatienceSeconds, GoOnWithout).Real();
        return World.Web.Get(address, _ => patience.Kill(), headers, TimeOutSeconds);
    }

    private static void GoOnWithout()
    {
        if (!initialized)
            World.Log.Error("Problem with getting the remote config in time. It will count from the next start on.");

        initialized = true;
    }

    private static T? Read<T>(Download answer, string step, Func<string, T?> read) where T : class
    {
        var problem = answer.Error;

        try
        {
            if (answer.IsSuccess)
                return read(answer.Body) ?? throw new JsonException("The answer is null.");
        }
        catch (JsonException exception)
        {
            problem = exception.Message;
        }

        World.Log.Message($"[REMOTECONFIG] {step} remote config error: Error while fetching remote config from {answer.Address}: {problem}");
        return null;
    }

    private static void TakeFresh(RemoteConfigResponse response, Download answer)
    {
        if (Read(answer, "2nd", static text => new Fresh(RemoteConfigText.Read(text), RemoteConfigText.WithoutSecrets(text))) is not { } fresh)
        {
            World.Log.Error($"Problem with getting 2nd remote config from URL: {answer.Address}");
            return;
        }

        if (!initialized)
            Apply(response, fresh.Config);

        EmbedConfig(fresh.TextToKeep);
    }

    private static void LoadBuiltInConfig()
    {
        try
        {
            ApplyLocal(World.Assets.Get<TextAsset>(LocalName).Text);
            _builtIn = remoteJsonConfig;
        }
        catch (ContentException)
        {
            World.Log.Message($"Embedded GameConfig for version {World.Device.GameVersion} not found");
        }
    }

    private static void LoadCachedConfig()
    {
        try
        {
            if (World.Data.ReadText(LocalName) is { Length: > 0 } text)
                ApplyLocal(text);
            else
                World.Log.Message($"Local GameConfig for version {World.Device.GameVersion} not found");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            World.Log.Error($"LoadLocalGameConfig exception: {exception.Message}");
        }
    }

    private static void EmbedConfig(string text)
    {
        try
        {
            World.Data.Write(LocalName, text);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            World.Log.Error($"Save exception: {exception.Message}");
        }
    }

    private static void ApplyLocal(string text)
    {
        try
        {
            var config = RemoteConfigText.Read(text);
            Apply(config);
            (debug, mediation_debugger, gdpr) = (config.debug, config.mediation_debugger, bool.TryParse(config.gdpr, out var isAsked) && isAsked);
        }
        catch (JsonException exception)
        {
            World.Log.Error($"LoadLocalGameConfig Resources exception: {exception.Message}");
        }
    }

    private static void Apply(RemoteConfigResponse response, VantrelRemoteJSONConfig config)
    {
        Apply(config);
        (version, country, countryCode) = (config.version ?? "", response.country ?? "", response.country_code ?? "");
        (debug, mediation_debugger, gdpr) = (response.debug, response.mediation_debugger, response.gdpr);
        UpdateCountryTimeSettings(adsConfig.additional_time_settings, country);
        parsedEndTokens = [.. LevelEndToken.Parse(gameSettings.adjust_level_end_tokens)];
    }

    /// <summary>Replaces each section as a whole. For one that is missing, the built-in copy's counts.</summary>
    private static void Apply(VantrelRemoteJSONConfig config)
    {
        remoteJsonConfig = config;
        localization = config.localization ?? _builtIn.localization;
        VantrelLocalization.Setup(localization);
        VantrelManager.remoteConfig = config.game_config ?? _builtIn.game_config ?? new();
        gameSettings = config.game_settings ?? _builtIn.game_settings ?? new();
        gameInternalSettings = config.internals ?? _builtIn.internals ?? new();
        adsConfig = config.ad_config ?? _builtIn.ad_config ?? new();
        adsInternalSettings = config.ad_internals ?? _builtIn.ad_internals ?? new();
        adsPlacmentSettings = config.ads_placements ?? _builtIn.ads_placements;
    }

    private sealed record Fresh(VantrelRemoteJSONConfig Config, string TextToKeep);
}
