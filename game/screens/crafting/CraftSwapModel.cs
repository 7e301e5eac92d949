namespace Game.UI;

/// <summary>The choice of how many pieces to craft.</summary>
public sealed class CraftSwapModel : BasePanelModel
{
    private CraftData _data = null!;

    /// <summary>The least, the most and the first count.</summary>
    public event Action<int, int, int>? OnSliderInit;

    public event Action<Sprite, int>? OnResourceIn;
    public event Action<Sprite, int>? OnResourceOut;

    /// <summary>The count that the craft button orders, as last reported by the slider.</summary>
    public int ResourceCraftValue { get; private set; }

    /// <summary>What a single piece takes.</summary>
    public ResourceCapacity Input => _data.CraftSwapRequest.ResourceIn;

    private int Owned => ResourcesSaveHandler.GetResourceCount(Input.Data);

    private int Affordable => Input.Capacity > 0 ? Owned / Input.Capacity : 0;

    /// <summary>The most that the wallet and the station allow.</summary>
    private int Maximum => Math.Min(Affordable, _data.MaxCraftCount);

    /// <summary>Half of what can be made.</summary>
    private int Proposal => (Maximum + 1) / 2;

    public void Init(CraftData data)
    {
        _data = data;
        Offer(Proposal);
    }

    /// <summary>The wallet has changed. The chosen count stays, as far as it can be made.</summary>
    public void OfferAnew() => Offer(ResourceCraftValue == 0 ? Proposal : Math.Min(ResourceCraftValue, Maximum));

    private void Offer(int start)
    {
        var maximum = Maximum;
        OnSliderInit?.Invoke(Math.Min(1, maximum), maximum, start);
        ShowCounts(start, isOnOffer: maximum > 0);
    }

    public void UpdateSliderValue(int value)
    {
        ResourceCraftValue = value;
        ShowCounts(value, isOnOffer: Affordable > 0);
    }

    /// <summary>With nothing on offer, the input shows how little the player has.</summary>
    private void ShowCounts(int count, bool isOnOffer)
    {
        OnResourceIn?.Invoke(Input.Data.Icon, isOnOffer ? count * Input.Capacity : Owned);
        OnResourceOut?.Invoke(_data.CraftSwapRequest.ResourceOut.Data.Icon, count);
    }
}

public abstract class CraftSwapView : Initiable<CraftSwapModel>;
