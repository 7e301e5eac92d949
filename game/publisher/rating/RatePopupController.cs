namespace Game;

/// <summary>Asks the player to rate the game, once for each installation.</summary>
public static class RatePopupController
{
    public const string RatePopupShownKey = "RatePopupShown";

    private static IRatePopupProvider? _ratePopupProvider;

    public static event Action? OnRatePopupShown;

    public static bool IsRatePopupShown => GameStatics.World.Preferences.GetInt(RatePopupShownKey) == 1;

    public static void Initialize() => _ratePopupProvider = new AndroidCustomRatePopupProvider();

    /// <summary>The popup counts as shown even if the player never answers it.</summary>
    public static void ShowRatePopup()
    {
        if (_ratePopupProvider is null || IsRatePopupShown)
            return;

        var world = GameStatics.World;
        world.Log.Message("RatePopup: Showing Rate Popup window...");
        _ratePopupProvider.ShowRatePopup();
        world.Preferences.SetInt(RatePopupShownKey, 1);
        world.Preferences.Flush();
        HobrineHandler.RateUsPopupShown();
        OnRatePopupShown?.Invoke();
    }

    internal static void Reset() => (_ratePopupProvider, OnRatePopupShown) = (null, null);
}
