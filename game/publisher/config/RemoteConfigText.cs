using System.Text.Json;
using System.Text.Json.Nodes;

namespace Game;

/// <summary>Reads the text of a configuration, all or nothing: one value that the game can't play by refuses the whole.</summary>
internal static class RemoteConfigText
{
    private const int MostSeconds = 366 * 24 * 60 * 60;

    // Damage and prices are multiplied by these, and must still fit into an int.
    private const int LargestFactor = 1000;

    private static readonly string[] Secrets = ["ga_secret", "facebook_client_token", "nimbrook_key"];

    /// <exception cref="JsonException">It is no configuration, or has an absurd value.</exception>
    public static VantrelRemoteJSONConfig Read(string text)
    {
        var config = Json.AnyCase.Read<VantrelRemoteJSONConfig>(text);

        if (config is null or { game_config: null, game_settings: null, internals: null, ad_config: null, ad_internals: null })
            throw new JsonException("It has none of the sections of a configuration.");

        if (config.game_config is { } game)
            Check(game);

        if (config.ad_config is { } ads)
            Check(ads);

        return config;
    }

    /// <summary>The text for the cache: as it was received, unless it holds secrets, which the game has no use for.</summary>
    /// <exception cref="JsonException">An object has the same key twice, or a text has half a surrogate pair.</exception>
    public static string WithoutSecrets(string text)
    {
        try
        {
            var root = JsonNode.Parse(text, documentOptions: new JsonDocumentOptions { AllowDuplicateProperties = false })!.AsObject();

            var secrets = root.Select(section => section.Value).OfType<JsonObject>()
                .SelectMany(section => section.Select(member => (Section: section, member.Key)))
                .Where(member => Secrets.Contains(member.Key, StringComparer.OrdinalIgnoreCase))
                .ToList();

            foreach (var (section, key) in secrets)
                section.Remove(key);

            return secrets.Count == 0 ? text : root.ToJsonString();
        }
        catch (InvalidOperationException exception)
        {
            throw new JsonException(exception.Message, exception);
        }
    }

    /// <exception cref="JsonException">A time is negative or endless.</exception>
    public static void Check(IAdsTimeSettings? times) =>
        Require(0, MostSeconds, "time between adverts", times?.after_first_start, times?.after_start, times?.after_rewarded, times?.between_interstitial);

    private static void Check(RemoteGameConfig game)
    {
        Require(0, MostSeconds, "delay", game.ToolMultiplierShowDelay, game.WeaponMultiplierShowDelay, game.ShowBannerDelay, game.MaxFreeSkipSeconds);
        Require(0, MostSeconds, "delay", game.FirstInterTimerDelay, game.InterAfterRewardDelay);
        Require(1, MostSeconds, "duration", game.ToolMultiplyEffectDuration, game.WeaponMultiplyEffectDuration, game.TimeSkip.TotalSeconds);
        Require(1, MostSeconds, "duration", game.InterTimerDuration, game.InterAfterInterDelay);
        Require(1, LargestFactor, "damage factor", game.ToolMultiplyValue, game.WeaponMultiplyValue);
        Require(0, LargestFactor, "price in gems", game.GemsPerMinute, game.GemsPerLevelSwitch);
    }

    private static void Check(VantrelAdsConfig ads)
    {
        Require(0, MostSeconds, "time between adverts", ads.after_first_start, ads.after_start, ads.after_rewarded, ads.between_interstitial);

        foreach (var gap in ads.between_interstitial_array ?? [])
            Require(0, MostSeconds, "time between adverts", gap);

        foreach (var tier in ads.additional_time_settings?.countries ?? [])
            Check(tier);
    }

    private static void Require(int least, int most, string what, params ReadOnlySpan<double?> values)
    {
        foreach (var value in values)
        {
            if (value is { } number && !(number >= least && number <= most))
                throw new JsonException($"{number} is no {what}. It has to be from {least} to {most}.");
        }
    }
}
