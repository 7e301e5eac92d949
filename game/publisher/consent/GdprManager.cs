namespace Game;

/// <summary>Remembers the consent that the player has given in the <see cref="GdprPopup"/>.</summary>
public static class GdprManager
{
    public static bool gdprConsent
    {
        get => GameStatics.World.Preferences.GetInt(VantrelKeys.Consent) == 1;
        set
        {
            GameStatics.World.Preferences.SetInt(VantrelKeys.Consent, value ? 1 : 0);
            GameStatics.World.Preferences.Flush();
        }
    }

    /// <summary>Asks for consent unless it was given. For a host application without a consent step of its own.</summary>
    public static void Initialization()
    {
        if (!gdprConsent)
            GdprPopup.ShowPopup();
    }
}
