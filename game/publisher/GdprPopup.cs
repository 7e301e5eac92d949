namespace Game;

public static class GdprPopup
{
    /// <summary>No data leaves this computer, so there is nothing to agree to.</summary>
    public static void ShowPopup() => GameStatics.World.Log.Message("The player would be asked what may be done with his data.");
}
