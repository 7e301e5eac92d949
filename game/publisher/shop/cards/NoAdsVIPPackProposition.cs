namespace Game.UI;

/// <summary>Removes the adverts, and for some days also grants every reward without watching one.</summary>
public sealed class NoAdsVIPPackProposition : BaseNoAdsProposition
{
    public override void GetProposition(bool isShop)
    {
        base.GetProposition(isShop);
        PurchasesSaveHandler.PurchaseRewardAdsSkip();
    }
}
