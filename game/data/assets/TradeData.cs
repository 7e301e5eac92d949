/*
 * Holds what an offer takes, what it gives and how long it lasts, and has the content check count
 * the things to give.
 */
namespace Game.Data;

/// <summary>An offer of the trader.</summary>
[Authored]
public sealed class TradeData : Asset, IChecked
{
    private const int MostThingsToGive = 3;

    [Authored] private readonly TimeDuration _tradeTime;

    public int ID { get; init; }

    public List<ResourceCapacity> InResources { get; init; } = [];

    public ResourceCapacity OutResource { get; init; }

    public TimeSpan TradeTime => _tradeTime.ToTimeSpan();

    /// <summary>
    /// An empty list passes, and so does one of exactly three; a fourth entry fails.
    /// </summary>
    void IChecked.Check(ContentCheck check) => check.That(InResources.Count <= MostThingsToGive, nameof(InResources),
        $"the trader's window has room for {MostThingsToGive} things to give.");
}
