using Game.Events;

namespace Game.UI;

/// <summary>
/// The price of an offer on the screen. It is compared with the wallet when the offer opens, and again whenever the wallet changes,
/// until the offer closes.
/// </summary>
public sealed class OfferPrice
{
    private readonly Listeners _listeners;
    private IReadOnlyList<ResourceCapacity> _entries = [];
    private bool? _isCovered;

    public OfferPrice() => _listeners = new Listeners().On<ResourceEvents.OnResourcesUpdated>(_ => Compare());

    /// <summary>The wallet may cover other amounts than before.</summary>
    public event Action<IReadOnlyList<ResourceCapacity>>? OnCompared;

    /// <summary>Tells whether the wallet covers the whole price: when the offer opens, and whenever the answer changes.</summary>
    public event Action<bool>? OnJudged;

    /// <summary>The resources of which the wallet holds too little.</summary>
    public IReadOnlyList<ResourceData> Missing => ResourcesSaveHandler.GetMissing(_entries);

    public void Open(IReadOnlyList<ResourceCapacity> entries)
    {
        Close();
        (_entries, _isCovered) = (entries, null);
        _listeners.Add();
        Compare();
    }

    public void Close() => _listeners.Remove();

    private void Compare()
    {
        OnCompared?.Invoke(_entries);
        var isCovered = Missing.Count == 0;

        if (isCovered == _isCovered)
            return;

        _isCovered = isCovered;
        OnJudged?.Invoke(isCovered);
    }
}
