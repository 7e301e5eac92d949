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

    /// <summary>The wallet holds what the ordered count takes.</summary>
    public bool IsOrderCovered => ResourceCraftValue <= Affordable;

    private ResourceCapacity Input => _data.CraftSwapRequest.ResourceIn;

    private int Owned => ResourcesSaveHandler.GetResourceCount(Input.Data);

    private int Affordable => Input.Capacity > 0 ? Owned / Input.Capacity : 0;

    public void Init(CraftData data)
    {
        _data = data;
        Offer();
    }

    /// <summary>Offers what the wallet and the station allow, and proposes half of that.</summary>
    public void Offer()
    {
        var maximum = Math.Min(Affordable, _data.MaxCraftCount);
        var start = (maximum + 1) / 2;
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
