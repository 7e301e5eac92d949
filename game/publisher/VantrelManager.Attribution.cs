namespace Game;

// Stores which advertising brought the player.
public sealed partial class VantrelManager
{
    /// <summary>No source is known yet.</summary>
    public static bool CheckSource() => Preferences.GetText(VantrelKeys.Source) == "";

    public static void SendAttribution(string source, string campaign, string creative, string trackerToken, string externalDeviceId, string adGroup) =>
        AfterInit(() =>
        {
            // Each line sets the identity in memory and the preferences to the same value, so this
            // run and the next agree.
            Preferences.SetText(VantrelKeys.Creative, Identity.creative = creative);
            Preferences.SetText(VantrelKeys.Tracker, Identity.tracker = trackerToken);
            Preferences.SetText(VantrelKeys.ExternalDeviceId, Identity.externalDeviceId = externalDeviceId);
            Preferences.SetText(VantrelKeys.SourceAppId, Identity.sourceAppId = adGroup);
            // Comes last because it saves the settings, which then include the four values above.
            StoreOrigin(source, campaign);
        });

    /// <summary>For an attribution service that delivers its findings as a dictionary.</summary>
    public static void SendConversionData(IReadOnlyDictionary<string, object?> values, string conversionData) => AfterInit(() =>
    {
        SendEvent("conversion_data", conversionData);
        // Falls back step by step. If only "af_status" is there, with "Organic", the source
        // becomes "Organic" and the campaign stays as it was.
        StoreOrigin(Value("media_source") ?? Value("af_status") ?? Identity.source, Value("campaign") ?? Identity.campaign);

        // A missing key and a null value both give null and so lead to the fallback; an empty text
        // doesn't.
        string? Value(string key) => values.GetValueOrDefault(key)?.ToString();
    });

    private static void StoreOrigin(string source, string campaign)
    {
        Preferences.SetText(VantrelKeys.Source, Identity.source = source);
        Preferences.SetText(VantrelKeys.Campaign, Identity.campaign = campaign);
        SaveSettings();
    }
}
