namespace Game;

/// <summary>Hands over to the host application's store review.</summary>
public sealed class AndroidRatePopupProvider : IRatePopupProvider
{
    public void ShowRatePopup() => Vantrel.ShowRatePopup();
}
