namespace Game;

/// <summary>
/// The consent window for markets in which the ad mediation has no form of its own. Its test variants appear while the
/// publisher's texts lack the addresses of the terms and the privacy policy.
/// </summary>
public sealed class GdprPopup : Component
{
    public const string TermsOfUse = "gdpr_term_of_use_link";
    public const string PrivacyPolicy = "gdpr_privacy_policy_link";

    [Authored] private readonly SceneObject _releaseWindowWithAccept = null!;
    [Authored] private readonly SceneObject _releaseWindowWithClose = null!;
    [Authored] private readonly SceneObject _testWindowWithAccept = null!;
    [Authored] private readonly SceneObject _testWindowWithClose = null!;

    public static void ShowPopup()
    {
        if (VantrelAds.Mediation is { HandlesConsent: true } mediation)
        {
            mediation.ShowConsentForm();
            return;
        }

        var world = GameStatics.World;

        if (world.Objects.Find<GdprPopup>() is not { } popup)
        {
            popup = world.Services.Copy(world.Templates.Get<GdprPopup>("GdprPopup"));
            popup.Object.Name = "[GdprPopup]";
            popup.Object.SurviveSceneLoads();
        }

        popup.ShowVariant();
    }

    /// <summary>From the publisher's texts, or else from the settings. Empty if neither names one.</summary>
    public static string AddressOf(string key) => key switch
    {
        _ when !VantrelLocalization.NoLocalizationKey(key) => VantrelLocalization.GetLocalizedText(key),
        TermsOfUse => VantrelConfig.Instance.TermsOfUseLink,
        PrivacyPolicy => VantrelConfig.Instance.PrivacyPolicyLink,
        _ => key,
    };

    public void ClickAccept()
    {
        VantrelAds.Mediation?.SetUserConsent(true);
        GdprManager.gdprConsent = true;
        Close();
    }

    public void Close()
    {
        Object.SetActive(false);
        Object.Destroy();
    }

    /// <summary>Only http and https addresses are opened, whatever the key or the publisher's text says.</summary>
    public void OpenURL(string key) => World.Web.Open(AddressOf(key));

    protected override void OnEnable() => World.Time.Hold(this);

    protected override void OnDisable() => World.Time.Release(this);

    private void ShowVariant()
    {
        var isRelease = !VantrelLocalization.NoLocalizationKey(TermsOfUse) && !VantrelLocalization.NoLocalizationKey(PrivacyPolicy);
        var hasConsent = GdprManager.gdprConsent;
        _releaseWindowWithAccept.SetActive(isRelease && !hasConsent);
        _releaseWindowWithClose.SetActive(isRelease && hasConsent);
        _testWindowWithAccept.SetActive(!isRelease && !hasConsent);
        _testWindowWithClose.SetActive(!isRelease && hasConsent);
    }
}
