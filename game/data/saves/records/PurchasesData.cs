namespace SaveLoadSystem;

/// <summary>What the player has bought.</summary>
[Serializable]
public sealed class PurchasesData
{
    private bool _isToolDamagePurchased;
    private bool _isGunDamagePurchased;
    private bool _isRewardAdsSkip;
    private DateTime _rewardAdsSkipDataPurchase = GameStatics.Now;
    private List<string>? _soldGemsPropositions = [];

    /// <summary>The tool's damage is multiplied for good.</summary>
    public bool IsToolDamagePurchased => _isToolDamagePurchased;

    public bool IsGunDamagePurchased => _isGunDamagePurchased;

    /// <summary>Rewards come without adverts for some days.</summary>
    public bool IsRewardAdsSkip => _isRewardAdsSkip;

    public DateTime RewardAdsSkipDataPurchase => _rewardAdsSkipDataPurchase;

    /// <summary>Ids of offers that are sold only once.</summary>
    public List<string> SoldGemsPropositions => _soldGemsPropositions ??= [];

    public void SetToolDamageAsPurchased() => _isToolDamagePurchased = true;

    public void SetGunDamageAsPurchased() => _isGunDamagePurchased = true;

    public void SetRewardAdsSkipAsPurchased()
    {
        _rewardAdsSkipDataPurchase = GameStatics.Now;
        _isRewardAdsSkip = true;
    }

    public void SetRewardAdsAsOver() => _isRewardAdsSkip = false;

    public void AddSoldGemProposition(string id) => SoldGemsPropositions.Add(id);
}
