namespace Dev;

/// <summary>Keeps interstitials and the rating popup from stopping the clock of a scene that runs for minutes without a player.</summary>
public sealed class Undisturbed : Component
{
    protected override void OnCreate()
    {
        World.Objects.Find<LocalAdNetwork>(includeInactive: true)?.HasInterstitials = false;
        World.Preferences.SetInt(RatePopupController.RatePopupShownKey, 1);
    }
}
