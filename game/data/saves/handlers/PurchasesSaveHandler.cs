/*
 * Reads and changes the purchases in the main save data, and saves after each change. Damage
 * purchases and sold gem offers are only ever added here, while the skip of reward adverts runs
 * out. Nothing watches for that end: IsNoRewardAds checks it whenever it is asked. Purchases
 * throws until Initialize has been called.
 */
namespace Game;

/// <summary>Remembers what the player has bought.</summary>
public static class PurchasesSaveHandler
{
    private const int DaysWithoutRewardAds = 8;

    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    public static bool IsToolDamage => Purchases.IsToolDamagePurchased;

    public static bool IsGunDamage => Purchases.IsGunDamagePurchased;

    private static PurchasesData Purchases => _saveLoadSystem.Data.Purchases;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    public static void PurchaseToolDamage()
    {
        Purchases.SetToolDamageAsPurchased();
        _saveLoadSystem.Save();
    }

    public static void PurchaseGunDamage()
    {
        Purchases.SetGunDamageAsPurchased();
        _saveLoadSystem.Save();
    }

    /// <summary>From now on, rewards come without adverts for some days.</summary>
    public static void PurchaseRewardAdsSkip()
    {
        Purchases.SetRewardAdsSkipAsPurchased();
        _saveLoadSystem.Save();
    }

    /// <summary>
    /// An offer without an id can't be remembered, so it is ignored here and counts as not sold in
    /// IsGemPropositionAlreadySold.
    /// </summary>
    public static void AddSoldGemProposition(string? id)
    {
        if (string.IsNullOrEmpty(id))
            return;

        Purchases.AddSoldGemProposition(id);
        _saveLoadSystem.Save();
    }

    public static bool IsGemPropositionAlreadySold(string? id) => !string.IsNullOrEmpty(id) && Purchases.SoldGemsPropositions.Contains(id);

    /// <summary>Rewards come without adverts. Ends the time for that if it is over.</summary>
    public static bool IsNoRewardAds()
    {
        if (!Purchases.IsRewardAdsSkip)
            return false;

        // Days counts whole days only: after 7 days and 23 hours it is 7 and the skip still holds,
        // after 8 full days it is over.
        if ((GameStatics.Now - Purchases.RewardAdsSkipDataPurchase).Days < DaysWithoutRewardAds)
            return true;

        // Asking can thus change the data and save it, so this is more than a plain query.
        Purchases.SetRewardAdsAsOver();
        _saveLoadSystem.Save();
        return false;
    }
}
