namespace Game.UI;

/// <summary>Also grants every reward without its advert, for some days from now.</summary>
public sealed class NoAdsVIPPackProposition : BaseNoAdsProposition
{
    public override void GetProposition(bool isShop)
    {
        base.GetProposition(isShop);
        PurchasesSaveHandler.PurchaseRewardAdsSkip();
    }
}
