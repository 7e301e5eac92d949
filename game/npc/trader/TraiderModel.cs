/*
 * Holds the trader's offers and turns calls from outside into events for his states and views. The
 * trigger and block calls also keep a flag, set before the event, so that a listener already reads
 * the new value.
 */
namespace Game.Entity;

public sealed class TraiderModel : BaseModel
{
    private const int OfferCount = 4;

    [Authored] private readonly List<TradeData> possibleTrade = [];

    /// <summary>Always offered, and first.</summary>
    [Authored] private readonly List<TradeData> tradesInProcess = [];

    public event Action? OnTriggerEnter;

    public event Action? OnTriggerExit;

    public event Action? OnShowUIRequest;

    public event Action? OnHideUIRequest;

    public event Action? OnBlockInteractions;

    public event Action? OnUnblockInteractions;

    public bool IsCharacterInTrigger { get; private set; }

    public bool IsInteractionBlocked { get; private set; }

    /// <summary>The fixed offers, topped up to four by chance. One offer may be drawn several times.</summary>
    public IReadOnlyList<TradeData> GetTrades(RandomSource random)
    {
        // A copy, so that the drawn offers do not pile up in the authored list.
        var trades = new List<TradeData>(tradesInProcess);

        // With one fixed offer, three are drawn; with five, none, and all five are returned. If
        // there is nothing to draw from, the list stays shorter than four, and the second
        // condition keeps Pick away from an empty list.
        while (trades.Count < OfferCount && possibleTrade.Count > 0)
            trades.Add(random.Pick(possibleTrade));

        return trades;
    }

    public void CallTriggerEnterEvent()
    {
        IsCharacterInTrigger = true;
        OnTriggerEnter?.Invoke();
    }

    public void CallTriggerExitEvent()
    {
        IsCharacterInTrigger = false;
        OnTriggerExit?.Invoke();
    }

    public void CallShowUIRequestEvent() => OnShowUIRequest?.Invoke();

    public void CallHideUIRequestEvent() => OnHideUIRequest?.Invoke();

    public void CallBlockInteractionsEvent()
    {
        IsInteractionBlocked = true;
        OnBlockInteractions?.Invoke();
    }

    public void CallUnblockInteractionsEvent()
    {
        IsInteractionBlocked = false;
        OnUnblockInteractions?.Invoke();
    }
}
